import { useAtomValue, useStore } from 'jotai'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { daysInForceAtom, selectedCardAtom } from '../state/choiceAtoms'
import { useUnifiedLPIConfig } from '../state/configAtom'
import { overviewResultAtom, priceChangesAtom } from '../state/resultAtoms'
import { unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { CompositeChart } from './CompositeChart'
import { buildChartData, CARD_TOTAL_KEY, type ChartData, drawnAtom, EMPTY_CHART_DATA } from './chartData'
import { whenIdle } from './whenIdle'

/**
 * Updates the chart when the metric or the period changes. The old chart stays until the new figures have loaded. The
 * first chart is built immediately, because there is nothing on the screen that it could slow down.
 */
function ChartDataKeeper() {
  const metric = useAtomValue(selectedCardAtom)
  const overview = useAtomValue(overviewResultAtom)
  const days = useAtomValue(daysInForceAtom)
  const changes = useAtomValue(priceChangesAtom)
  const store = useStore()

  useLayoutEffect(() => {
    if (overview.status !== 'success') return
    const { data } = overview
    const draw = (chartData: ChartData) => store.set(drawnAtom, { metric, chartData, changes, overview: data })
    if (!(data[CARD_TOTAL_KEY[metric]] > 0)) return draw(EMPTY_CHART_DATA)
    const build = () => draw(buildChartData(metric, data, days))
    if (store.get(drawnAtom).overview) return whenIdle(build)
    build()
  }, [metric, overview, days, changes, store])
  return null
}

/** Shows the totals of a period, and the trend of the selected one. */
export function UnifiedLPIGraph() {
  const { listingId } = useUnifiedLPIConfig()
  const { trackGraphClickFirstInteraction } = useUnifiedLPIAnalytics()

  function reportFirstTouch() {
    const key = `graph_interaction_first_tap_performance_view-${listingId}`
    if (unifiedLPIStorage.isSet(key)) return
    unifiedLPIStorage.set(key)
    trackGraphClickFirstInteraction()
  }
  return (
    <View
      testID="performance-graph"
      // Notice every touch, but leave it to the chart.
      onStartShouldSetResponderCapture={() => {
        reportFirstTouch()
        return false
      }}
    >
      <ChartDataKeeper />
      <CompositeChart />
    </View>
  )
}
