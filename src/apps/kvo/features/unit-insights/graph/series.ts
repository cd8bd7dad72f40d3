import { useStore } from '../../../stores/StoreProvider'
import { ChartType } from '../data/choices'
import { monthText } from '../transactions/usePastTransaction'

/** Values of one month. A value is missing if it is unknown. */
export interface GraphRow extends Partial<Record<ChartType, number>> {
  /** Month, such as "Mar 2024". */
  label: string
}

/** Key of a line in a chart, such as "MedianPrice". */
export type SeriesKey = ChartType
export type ColorMap = Partial<Record<SeriesKey, string>>

export const availableColors = ['#0071EA', '#FF5405', '#00CC70', '#B357FF', '#00C4C7', '#F2A926'] as const

export const measures: Record<ChartType, string> = {
  MedianPrice: 'Median Price',
  MedianPsf: 'Median PSF',
  TransactionCount: 'Transaction Volume'
}

/** Assigns colours to the lines, starting again with the first colour after the last. */
export const generateColorMap = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key, index) => [key, availableColors[index % availableColors.length]])) as Record<
    Key,
    string
  >

/** Returns the keys of the lines in a chart. Empty if there is no data. */
export const checkChartType = (type: ChartType, data: readonly GraphRow[]): SeriesKey[] =>
  data.some(row => row[type]) ? [type] : []

export const generateChartCategories = (keys: readonly SeriesKey[], colors: ColorMap) =>
  keys.map(key => ({ key, color: colors[key], label: measures[key] }))

/** Returns the chart's data, with one row for each month. The component has to be an observer. */
export function usePastTransactionGraphData(): GraphRow[] {
  const { pastTransactionsForGraph } = useStore().unitInsightsData
  const months = pastTransactionsForGraph?.overallAggregation.trend?.monthlyTrend ?? []
  return months.map(each => ({
    label: monthText(each),
    // Leave out months without sales: 0 would look as if prices had collapsed.
    MedianPrice: each.transactedPrice?.median || undefined,
    MedianPsf: each.psf?.median || undefined,
    TransactionCount: each.transactionCount
  }))
}
