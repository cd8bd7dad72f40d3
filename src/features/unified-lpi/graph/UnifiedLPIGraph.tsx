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
 * Keeps what is drawn in step with metric and period. Until new figures are there, the former ones stay. The first
 * ones are drawn at once: nothing is to be seen that they could hold up.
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

/** The totals of a period, and the trend of the chosen one. */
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
      // Hears of every touch, and leaves it to the chart.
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
