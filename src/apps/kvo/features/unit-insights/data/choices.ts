import { TransactionTypeSg } from '../../../base/constants/transactions'
import { marketDay } from '../../../base/dates/marketTime'

/** Whether the agent is looking at sales or rentals. */
export const IntentType = { Sale: 'Sale', Rent: 'Rent' } as const
export type IntentType = (typeof IntentType)[keyof typeof IntentType]

export const transactionTypeOf = (intent: IntentType | undefined): TransactionTypeSg =>
  intent === IntentType.Sale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals

/** Kinds of charts for past transactions. */
export const ChartType = {
  MedianPrice: 'MedianPrice',
  MedianPsf: 'MedianPsf',
  TransactionCount: 'TransactionCount'
} as const
export type ChartType = (typeof ChartType)[keyof typeof ChartType]

/** Screens and summaries that request median prices. */
export const ScreenType = {
  HistoricalCard: 'HistoricalCard',
  GraphScreen: 'GraphScreen',
  AiSummary: 'AiSummary'
} as const
export type ScreenType = (typeof ScreenType)[keyof typeof ScreenType]

export const DateRange = {
  Past3Months: 'Past 3 Months',
  Past6Months: 'Past 6 Months',
  Past1Year: 'Past 1 Year',
  Past3Years: 'Past 3 Years'
} as const
export type DateRange = (typeof DateRange)[keyof typeof DateRange]

const months: Record<string, number> = {
  [DateRange.Past3Months]: 3,
  [DateRange.Past6Months]: 6,
  [DateRange.Past1Year]: 12,
  [DateRange.Past3Years]: 36
}

/** Returns the dates of a range that ends today. Defaults to three months if the label is unknown. */
export const DateRangeFilter = (label: string): { gte: string; lte: string } => ({
  gte: marketDay(-(months[label] ?? 3)),
  lte: marketDay()
})
