import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Fragment } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ApplicationProgressCard } from './ApplicationProgressCard'
import { AUTOMATION_IDS, type CardModel } from './cardModels'

interface AgentVerificationProgressSectionProps {
  items: CardModel[]
  isLoading: boolean
  style?: StyleProp<ViewStyle>
  metadata?: { dataAutomationId?: string }
}

/** The stages of the verification, from top to bottom. */
export function AgentVerificationProgressSection({
  items,
  isLoading,
  style,
  metadata
}: AgentVerificationProgressSectionProps) {
  const { spacing, color } = useVimble()
  const { dataAutomationId } = metadata ?? {}
  return (
    <View {...injectViewId(AUTOMATION_IDS.PROGRESS_SECTION_CONTAINER)} style={[styles.section, style]}>
      <View testID={dataAutomationId} aria-label={dataAutomationId}>
        {items.map(({ id, ...card }, index) => (
          <Fragment key={id}>
            <View {...injectViewId(`${AUTOMATION_IDS.PROGRESS_ITEM_WRAPPER}-${index}`)}>
              <ApplicationProgressCard
                {...card}
                isLoading={isLoading}
                metadata={{ dataAutomationId: 'application-progress-card' }}
              />
            </View>
            {index < items.length - 1 && (
              <View
                {...injectViewId(AUTOMATION_IDS.PROGRESS_CONNECTOR_CONTAINER)}
                style={[styles.connector, { marginVertical: spacing('x2') }]}
              >
                <View
                  {...injectViewId(AUTOMATION_IDS.PROGRESS_CONNECTOR_PIPE)}
                  style={[styles.pipe, { marginLeft: spacing('x4'), backgroundColor: color('icon/active/primary') }]}
                />
              </View>
            )}
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  connector: { height: 40 },
  pipe: { width: 2, height: 40, borderRadius: 2 }
})
