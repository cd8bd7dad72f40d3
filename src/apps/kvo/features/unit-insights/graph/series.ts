import { useStore } from '../../../stores/StoreProvider'
import { ChartType } from '../data/choices'
import { monthText } from '../transactions/usePastTransaction'

/** One month. What is not known of it is missing. */
export interface GraphRow extends Partial<Record<ChartType, number>> {
  /** Such as "Mar 2024". */
  label: string
}

/** The lines are named after the chart that shows them. */
export type SeriesKey = ChartType
export type ColorMap = Partial<Record<SeriesKey, string>>

export const availableColors = ['#0071EA', '#FF5405', '#00CC70', '#B357FF', '#00C4C7', '#F2A926'] as const

export const measures: Record<ChartType, string> = {
  MedianPrice: 'Median Price',
  MedianPsf: 'Median PSF',
  TransactionCount: 'Transaction Volume'
}

/** Keys beyond the last colour begin with the first again. */
export const generateColorMap = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key, index) => [key, availableColors[index % availableColors.length]])) as Record<
    Key,
    string
  >

/** Which lines a chart has. */
export const checkChartType = (type: ChartType, data: readonly GraphRow[]): SeriesKey[] =>
  data.some(row => row[type]) ? [type] : []

export const generateChartCategories = (keys: readonly SeriesKey[], colors: ColorMap) =>
  keys.map(key => ({ key, color: colors[key], label: measures[key] }))

/** Months as the chart takes them. The screen has to observe the store. */
export function usePastTransactionGraphData(): GraphRow[] {
  const { pastTransactionsForGraph } = useStore().unitInsightsData
  const months = pastTransactionsForGraph?.overallAggregation.trend?.monthlyTrend ?? []
  return months.map(each => ({
    label: monthText(each),
    // As 0, a month without sales would look as if prices had collapsed.
    MedianPrice: each.transactedPrice?.median || undefined,
    MedianPsf: each.psf?.median || undefined,
    TransactionCount: each.transactionCount
  }))
}
