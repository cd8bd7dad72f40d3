import { daysBetween } from '@core/dates/days'
import { OverviewCards } from '@feature/unified-lpi/enums'
import { Palette } from '@vimble/tokens/Palette'
import { type DateRange, type ListingPerformanceOverview, type ProductFlags, productFlags } from './records'

/** One day in the chart. */
interface ChartPoint extends ProductFlags {
  x: string
  /** Null if the series has no value on this day. */
  y: number | null
}

export interface ChartData {
  lineChartData: ChartPoint[]
  /** Days on which the price changed. */
  scatterChartData: ChartPoint[]
  barChartDataYellow: ChartPoint[]
  barChartDataPurple: ChartPoint[]
  barChartDataZephraPro: ChartPoint[]
  barChartDataGrey: ChartPoint[]
  /**
   * Top of the vertical axis. Twice the highest value, so that the line stays in the lower half. The bars, which mark
   * days with an ad product, are as high as the axis.
   */
  maxYValue: number
  maxXValue: number
  chartColor: string
  scatterChartColor: string
  isDataAvailable: boolean
}

const colors: Record<OverviewCards, string> = {
  [OverviewCards.Impressions]: Palette.blue[50],
  [OverviewCards.Views]: Palette.teal[50],
  [OverviewCards.Leads]: Palette.red[50]
}

/** Builds the series of the chart. Days without data count as 0. */
export function buildChartData(
  card: OverviewCards,
  { trendData }: ListingPerformanceOverview,
  { startDate = '', endDate = '' }: DateRange,
  priceUpdateDates: readonly string[]
): Omit<ChartData, 'isDataAvailable'> {
  const byDay = new Map(trendData.map(point => [point.date, point]))
  const changed = new Set(priceUpdateDates)
  let highest = 0
  const lineChartData = daysBetween(startDate, endDate).map(x => {
    const point = byDay.get(x)
    const y = point?.[card] ?? 0
    highest = Math.max(highest, y)
    const flags = Object.fromEntries(productFlags.map(name => [name, point?.[name] === true])) as ProductFlags
    return { x, y, ...flags }
  })
  const maxYValue = 2 * highest
  const bars = (isOn: (flags: ProductFlags) => boolean) =>
    lineChartData.map(point => ({ ...point, y: isOn(point) ? maxYValue : 0 }))
  return {
    lineChartData,
    scatterChartData: lineChartData.map(point => ({ ...point, y: changed.has(point.x) ? point.y : null })),
    barChartDataPurple: bars(({ boost, zephra }) => boost || zephra),
    barChartDataZephraPro: bars(({ zephraPro }) => zephraPro),
    barChartDataYellow: bars(({ promoted }) => promoted),
    barChartDataGrey: bars(({ repost }) => repost),
    maxYValue,
    maxXValue: lineChartData.length,
    chartColor: colors[card],
    scatterChartColor: Palette.orange[50]
  }
}
