import { injectViewId } from '@platform/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Cancel } from '../../../kit/icons/Cancel'
import { Touchable } from '../../../kit/press/Touchable'
import { PointerIndicator } from '../../../kit/tooltip/PointerIndicator'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Tells once that leads can be downloaded, under the button that leads there. */
export const LeadDownloadOnboardingTooltip = observer(() => {
  const { appState, leads } = useStore()
  const { spacing, color } = useVimble()
  const { formatMessage } = useLocalize()
  const [isClosed, setClosed] = useState(appState.hasLDMDownloadPopoverShown)
  if (isClosed || !leads.isLDMDownloadEnabled) return null
  const handleClose = () => {
    setClosed(true)
    change(appState, { hasLDMDownloadPopoverShown: true })
  }
  return (
    <View {...injectViewId('download-onboarding-tooltip')} style={styles.place}>
      <PointerIndicator style={styles.pointer} />
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.box, { padding: spacing('x3'), gap: spacing('x2') }]}
      >
        <Text typography="label/xs" color="text/active/tertiary" style={styles.text}>
          {formatMessage({ id: 'lead.download.onboarding_popover_text' })}
        </Text>
        <Touchable
          id="download-onboarding-tooltip-close-icon"
          accessibilityLabel={formatMessage({ id: 'common.close' })}
          hitSlop={12}
          onPress={handleClose}
        >
          <Cancel fill={color('icon/active/tertiary')} />
        </Touchable>
      </Surface>
    </View>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 70, right: 8, zIndex: 1, alignItems: 'flex-end' },
  pointer: { marginRight: 16, marginBottom: -5 },
  box: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: 300 },
  text: { flexShrink: 1 }
})
