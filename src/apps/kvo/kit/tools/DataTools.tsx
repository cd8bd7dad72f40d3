import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { InsightType } from '../../base/constants/insightType'
import { SCOUTVALE_WELCOME_SCREEN, UNIT_INSIGHTS, UNIT_INSIGHTS_STACK } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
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

/** The tools for market data that this agent has. */
export const DataTools = observer(({ title }: { title: string }) => {
  const store = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { SCOUTVALE, PROJECT_INSIGHTS, UNIT_INSIGHTS: UNITS } = store.features.data
  if (!SCOUTVALE && !PROJECT_INSIGHTS && !UNITS) return null

  const handleScoutvalePress = () => {
    store.ifThere('scoutvaleStore')?.clear()
    openURL(SCOUTVALE_WELCOME_SCREEN, {})
  }
  const openInsights = (type: InsightType) => {
    store.ifThere('unitInsightsData')?.setInsightType(type)
    openURL(UNIT_INSIGHTS_STACK, { screen: UNIT_INSIGHTS })
  }
  const handleProjectInsightsPress = () => openInsights(InsightType.Project)
  const handleUnitInsightsPress = () => openInsights(InsightType.Unit)
  const tools = [
    [SCOUTVALE, 'scoutvale', toolsScoutvale, handleScoutvalePress],
    [PROJECT_INSIGHTS, 'project-insights', toolsProjectInsights, handleProjectInsightsPress],
    [UNITS, 'unit-insights', toolsUnitInsights, handleUnitInsightsPress]
  ] as const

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
      {tools.map(([isThere, tool, image, onPress]) =>
        isThere ? (
          <ToolsCard
            key={tool}
            title={formatMessage({ id: `tools.${tool}.title` })}
            description={formatMessage({ id: `tools.${tool}.description` })}
            image={image}
            onPress={onPress}
          />
        ) : null
      )}
    </Surface>
  )
})

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 }
})
