import { useMemo } from 'react'
import { Colors } from '../theme/Colors'
import { Platform } from '../theme/Platform'
import { ChartBar } from './ChartBar'
import { calculateBarRadius, crossAxisTickFormate, type DayResult, generateChartData } from './chartData'

interface PromoteChartBarProps {
  data?: readonly DayResult[]
  thresholdValue?: number
  /** Text shown if there is no data. */
  noData?: string
  /** First day, such as "2026-06-15". */
  startDate?: string
  /** Last day, in the same format as `startDate`. */
  endDate?: string
}

const none: DayResult[] = []

const legend = () => [
  {
    title: 'Past Day(s)',
    symbol: ChartBar.Circle,
    symbolStyle: { color: Colors.aquaIsland, fontSize: Platform.SizeScale(18) }
  },
  {
    title: 'Present Day',
    symbol: ChartBar.Circle,
    symbolStyle: { color: Colors.java, fontSize: Platform.SizeScale(18) }
  },
  {
    title: 'Threshold Line',
    symbol: ChartBar.Line,
    symbolStyle: { color: Colors.cinnabar, fontSize: Platform.SizeScale(14) }
  }
]

/** Bar chart of a promotion's daily results. */
export function PromoteChartBar({
  data,
  thresholdValue = 0,
  noData,
  startDate = '',
  endDate = ''
}: PromoteChartBarProps) {
  const results = data ?? none
  const points = useMemo(() => generateChartData(startDate, endDate, results), [startDate, endDate, results])
  return (
    <ChartBar
      data={points}
      isEmpty={results.length === 0}
      thresholdValue={thresholdValue}
      legendChart={legend()}
      notDataText={noData}
      crossAxisTickFormateValue={crossAxisTickFormate}
      barRadius={calculateBarRadius(results.length)}
    />
  )
}
