import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { InsightType } from '../../base/constants/insightType'
import { SCOUTVALE_WELCOME_SCREEN, UNIT_INSIGHTS, UNIT_INSIGHTS_STACK } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'
import { toolsProjectInsights, toolsScoutvale, toolsUnitInsights } from '../images/tools'
import { openURL } from '../links/openURL'
import { ToolsCard } from './ToolsCard'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [SCOUTVALE_WELCOME_SCREEN]: object | undefined
    [UNIT_INSIGHTS_STACK]: { screen: string } | undefined
  }
}

function openScoutvale(store: AppStore) {
  store.getIfAvailable('scoutvaleStore')?.clear()
  openURL(SCOUTVALE_WELCOME_SCREEN, {})
}

const openInsights = (type: InsightType) => (store: AppStore) => {
  store.getIfAvailable('unitInsightsData')?.setInsightType(type)
  openURL(UNIT_INSIGHTS_STACK, { screen: UNIT_INSIGHTS })
}

const tools = [
  {
    flag: 'SCOUTVALE',
    id: 'scoutvale',
    screen: SCOUTVALE_WELCOME_SCREEN,
    image: toolsScoutvale,
    open: openScoutvale
  },
  {
    flag: 'PROJECT_INSIGHTS',
    id: 'project-insights',
    screen: UNIT_INSIGHTS_STACK,
    image: toolsProjectInsights,
    open: openInsights(InsightType.Project)
  },
  {
    flag: 'UNIT_INSIGHTS',
    id: 'unit-insights',
    screen: UNIT_INSIGHTS_STACK,
    image: toolsUnitInsights,
    open: openInsights(InsightType.Unit)
  }
] as const
export type DataTool = (typeof tools)[number]['id']

const toolsOf = ({ features }: AppStore) =>
  tools.filter(({ flag, screen }) => features.data[flag] && knownScreens.has(screen))

export const hasDataTools = (store: AppStore): boolean => toolsOf(store).length > 0

interface DataToolsProps {
  title: string
  /** Called instead of opening the tool. Call `open` to open it as usual. */
  onPress?: (tool: DataTool, open: () => void) => void
}

/** Market data tools that are available to the agent. */
export const DataTools = observer(({ title, onPress = (_, open) => open() }: DataToolsProps) => {
  const store = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const shown = toolsOf(store)
  if (shown.length === 0) return null

  return (
    <Surface backgroundColor="surface" style={{ padding: spacing('x4'), gap: spacing('x3') }}>
      <View style={[styles.heading, { gap: spacing('x2') }]}>
        <Text typography="label/l" style={styles.title}>
          {title}
        </Text>
        <BadgeSmall type="primary" color="green">
          <BadgeSmall.Text>{formatMessage({ id: 'common.beta' })}</BadgeSmall.Text>
        </BadgeSmall>
      </View>
      {shown.map(({ id, image, open }) => (
        <View key={id} {...injectViewId(`tools-${id}`)}>
          <ToolsCard
            title={formatMessage({ id: `tools.${id}.title` })}
            description={formatMessage({ id: `tools.${id}.description` })}
            image={image}
            onPress={() => onPress(id, () => open(store))}
          />
        </View>
      ))}
    </Surface>
  )
})

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 }
})
