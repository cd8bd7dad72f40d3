import { formatDate } from '@core/dates/formatDate'
import type { PlotContent } from '@vimble/chart/buildOption'
import type { PriceChange } from '../data/records'
import type { ChartData } from './chartData'
import { legendOf, lineMarks, markColors, PRICE_CHANGED_COLOR } from './marks'
import {
  computeYAxisInterval,
  computeYAxisMax,
  formatYAxisLabel,
  makeAdProductMarkerLines,
  makePriceUpdateDateSet,
  makePriceUpdateMarkerSeries,
  makePromotedBandSeries,
  mapToPlotData
} from './series'

/** In long periods, the days are close together, so the marks are thinner. */
const markWidthFor = (days: number) => (days > 60 ? 1 : 2)

/** Builds the trend line, with marks for ad products and price changes. */
export function buildPlotContent(
  { lineChartData, maxYValue }: ChartData,
  changes: PriceChange[],
  hasSeparateProducts: boolean
): PlotContent {
  const data = mapToPlotData(lineChartData, maxYValue)
  const marks = lineMarks.flatMap(name =>
    makeAdProductMarkerLines(data, name, markColors[legendOf(name, hasSeparateProducts)], markWidthFor(data.length))
  )
  const prices = makePriceUpdateMarkerSeries(data, makePriceUpdateDateSet(changes), PRICE_CHANGED_COLOR)
  const max = computeYAxisMax(lineChartData)
  return {
    data,
    series: [
      {
        type: 'line',
        dataKey: 'value',
        options: { z: 3, markLine: { symbol: 'none', silent: true, animation: false, data: marks } }
      },
      makePromotedBandSeries(`${markColors.promoted}40`),
      ...(prices ? [prices] : [])
    ],
    xAxis: { axisLabel: { formatter: (day: string) => formatDate(day, 'D MMM') } },
    yAxis: { max, interval: computeYAxisInterval(max), axisLabel: { formatter: formatYAxisLabel } }
  }
}
