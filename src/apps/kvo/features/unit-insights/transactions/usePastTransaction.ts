import { dayjs } from '@core/dates/dayjs'
import { formatDate } from '@core/dates/formatDate'
import { useEffect } from 'react'
import { TransactionAggregationPeriodSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType, ScreenType, transactionTypeOf } from '../data/choices'
import type { AggregationFilters } from '../data/filters'
import type { Aggregation, MonthlyTrend } from '../data/records'
import type { UnitInsightsData } from '../data/UnitInsightsData'
import { useTsotTransactionAggregation } from '../data/useTsotTransactionAggregation'

export interface MonthFigures {
  psf: { median?: number | null }
  transactedPrice: { median?: number | null }
  transactionCount: number | null
  month: number
  year: number
  /** Month and year, such as "May 2024". Empty if there is no data. */
  formattedDate: string
}

const noFigures: MonthFigures = {
  psf: { median: null },
  transactedPrice: { median: null },
  transactionCount: null,
  month: 0,
  year: 0,
  formattedDate: ''
}

export const monthText = ({ month, year }: Pick<MonthlyTrend, 'month' | 'year'>) =>
  formatDate(new Date(year, month - 1, 1), 'MMM YYYY')

/** Returns the filters for requesting median prices, including the selected unit type, if any. */
export function medianFilters({
  projectDetails,
  projectInsightsBedBath,
  intentType
}: Pick<UnitInsightsData, 'projectDetails' | 'projectInsightsBedBath' | 'intentType'>) {
  const { bed = '', bath = '' } = projectInsightsBedBath ?? {}
  return {
    propertyIdOssel: String(projectDetails?.property_id ?? ''),
    bedrooms: bed,
    ...(intentType === IntentType.Sale && bath && { bathrooms: Number(bath) })
  } satisfies AggregationFilters
}

/** Returns the values of the last month with transactions. */
function lastMonthOf(response?: Aggregation): MonthFigures {
  const { lastTransactedDate, trend } = response?.overallAggregation ?? {}
  if (lastTransactedDate === null) return noFigures
  const date = dayjs(lastTransactedDate)
  const found = trend?.monthlyTrend?.find(
    ({ month, year, transactionCount }) => month === date.month() + 1 && year === date.year() && transactionCount > 0
  )
  if (!found) return noFigures
  const { psf = {}, transactedPrice = {}, transactionCount, month, year } = found
  return { psf, transactedPrice, transactionCount, month, year, formattedDate: monthText(found) }
}

/**
 * Loads the median prices of the last five years, and reloads them when the agent selects another project or unit type.
 */
export function usePastTransaction() {
  const { unitInsightsData: store } = useStore()
  const { getTransactionAggregationData } = useTsotTransactionAggregation()
  const { selectionVersion, pastTransactions } = store

  useEffect(() => store.setScreenType(ScreenType.HistoricalCard), [store])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the medians after each selection
  useEffect(() => {
    const { projectDetails, intentType } = store
    if (!projectDetails || !intentType) return
    void getTransactionAggregationData(
      medianFilters(store),
      TransactionAggregationPeriodSg.Last5Year,
      transactionTypeOf(intentType),
      ScreenType.HistoricalCard
    )
  }, [store, getTransactionAggregationData, selectionVersion])

  return {
    /** Not a date, despite the name: true if there has never been any transaction. */
    lastTransactedDate: pastTransactions?.overallAggregation.lastTransactedDate === null,
    pastTransactions,
    currentMonthSalesTransactions: lastMonthOf(pastTransactions)
  }
}
