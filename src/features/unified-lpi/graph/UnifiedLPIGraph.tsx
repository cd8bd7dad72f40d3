import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { View } from 'react-native'
import { dateRangeAtom, selectedCardAtom } from '../state/choiceAtoms'
import { useUnifiedLPIConfig } from '../state/configAtom'
import { overviewResultAtom } from '../state/resultAtoms'
import { unifiedLPIStorage } from '../state/unifiedLPIStorage'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { CompositeChart } from './CompositeChart'
import {
  buildChartData,
  CARD_TOTAL_KEY,
  type ChartData,
  chartDataAtom,
  drawnOverviewAtom,
  EMPTY_CHART_DATA
} from './chartData'
import { whenIdle } from './whenIdle'

/** Keeps what is drawn in step with metric and period. Until new figures are there, the former ones stay. */
function ChartDataKeeper() {
  const metric = useAtomValue(selectedCardAtom)
  const overview = useAtomValue(overviewResultAtom)
  const range = useAtomValue(dateRangeAtom)
  const setChartData = useSetAtom(chartDataAtom)
  const setDrawnOverview = useSetAtom(drawnOverviewAtom)

  useEffect(() => {
    if (overview.status !== 'success') return
    const { data } = overview
    const draw = (chartData: ChartData) => {
      setChartData(chartData)
      setDrawnOverview(data)
    }
    if (data[CARD_TOTAL_KEY[metric]] > 0) return whenIdle(() => draw(buildChartData(metric, data, range)))
    draw(EMPTY_CHART_DATA)
  }, [metric, overview, range, setChartData, setDrawnOverview])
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
