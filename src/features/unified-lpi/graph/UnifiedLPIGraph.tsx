import { useAtomValue, useStore } from 'jotai'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { useUnifiedLPIConfig } from '../state/configAtom'
import { overviewResultAtom, priceChangesAtom } from '../state/resultAtoms'
import { currentDaysAtom, selectedCardAtom } from '../state/selectionAtoms'
import { unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { CompositeChart } from './CompositeChart'
import { buildChartData, CARD_TOTAL_KEY, type ChartData, displayedChartAtom, EMPTY_CHART_DATA } from './chartData'
import { whenIdle } from './whenIdle'

/**
 * Updates the chart when the metric or the period changes. The old chart stays until the new data has loaded. The first
 * chart is built immediately, and later ones when the app is idle.
 */
function ChartDataUpdater() {
  const metric = useAtomValue(selectedCardAtom)
  const overview = useAtomValue(overviewResultAtom)
  const days = useAtomValue(currentDaysAtom)
  const changes = useAtomValue(priceChangesAtom)
  const store = useStore()

  useLayoutEffect(() => {
    if (overview.status !== 'success') return
    const { data } = overview
    const show = (chartData: ChartData) => store.set(displayedChartAtom, { metric, chartData, changes, overview: data })
    if (!(data[CARD_TOTAL_KEY[metric]] > 0)) return show(EMPTY_CHART_DATA)
    const build = () => show(buildChartData(metric, data, days))
    if (store.get(displayedChartAtom).overview) return whenIdle(build)
    build()
  }, [metric, overview, days, changes, store])
  return null
}

/** Shows each metric's total in a period, and the trend of the selected metric. */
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
      // Detects touches, but returns false, so that the chart can handle them.
      onStartShouldSetResponderCapture={() => {
        reportFirstTouch()
        return false
      }}
    >
      <ChartDataUpdater />
      <CompositeChart />
    </View>
  )
}
