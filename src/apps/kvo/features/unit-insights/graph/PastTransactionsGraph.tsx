import { formatNumber } from '@core/numbers/formatNumber'
import { injectViewId } from '@platform/react/injectViewId'
import { CHART_HEIGHT } from '@vimble/chart/constants'
import type { PlotPoint } from '@vimble/chart/createPlot'
import { Plot } from '@vimble/packages/kelvaro/Chart'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { formatPrice } from '../../../base/formats/formatPrice'
import { useStore } from '../../../stores/StoreProvider'
import { ChartType } from '../data/choices'
import { UnitInsightsNoTransactionsScreen } from '../transactions/UnitInsightsNoTransactionsScreen'
import { yAxisOf } from './axis'
import { Legend } from './Legend'
import { Popover } from './Popover'
import { checkChartType, generateColorMap, measures, usePastTransactionGraphData } from './series'
import { useStyles } from './useStyles'
import { VerticalLine } from './VerticalLine'

/** Style of a line: a dot for each month with data, connected across months without data. */
const line = {
  smooth: false,
  connectNulls: true,
  showSymbol: true,
  showAllSymbol: true,
  symbolSize: (value: unknown) => (value ? 8 : 0),
  areaStyle: undefined
}

const xAxis = { axisLabel: { interval: (index: number) => index % 12 === 0 } }

export const PastTransactionsGraph = observer(() => {
  const { chartType = ChartType.MedianPsf, intentType, pastTransactionsForGraph, years } = useStore().unitInsightsData
  const styles = useStyles()
  const graphData = usePastTransactionGraphData()
  const [selected, updateSelectedMonth] = useState<PlotPoint | null>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the months depend on the response
  const { keys, colors, ...plot } = useMemo(() => {
    const keys = checkChartType(chartType, graphData)
    const colors = generateColorMap(keys)
    const values = graphData.flatMap(row => keys.map(key => row[key])).filter(value => value !== undefined)
    const formatValue = (value: number) =>
      (chartType === ChartType.TransactionCount ? '' : formatPrice(value)) || formatNumber(value)
    return {
      keys,
      colors,
      data: graphData,
      series: keys.map(key => ({ type: 'line' as const, dataKey: key, color: colors[key], options: line })),
      yAxis: { ...yAxisOf(values, chartType, intentType), axisLabel: { formatter: formatValue } }
    }
  }, [chartType, intentType, pastTransactionsForGraph])

  if (keys.length === 0)
    return (
      <UnitInsightsNoTransactionsScreen
        lastTransactedDate={pastTransactionsForGraph?.overallAggregation.lastTransactedDate === null}
        dateLabel={`Past ${years} Years`}
      />
    )
  return (
    <View style={styles.chartContainer}>
      <View style={styles.cartesianChart}>
        <Popover
          month={selected ? graphData[selected.index] : undefined}
          x={selected?.x ?? 0}
          keys={keys}
          colors={colors}
        />
        <Plot
          {...injectViewId('past-transactions-plot')}
          {...plot}
          xAxis={xAxis}
          accessibilityLabel={measures[chartType]}
          onPointChange={updateSelectedMonth}
        >
          <VerticalLine
            x={selected?.x ?? 0}
            yPositions={selected?.heights ?? {}}
            colors={colors}
            containerHeight={CHART_HEIGHT}
            isActive={selected !== null}
            chartType={chartType}
          />
        </Plot>
        <Legend />
      </View>
    </View>
  )
})
