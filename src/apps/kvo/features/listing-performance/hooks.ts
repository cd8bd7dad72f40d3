import { useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

export { usePriceInsightsInfo } from './price/usePriceInsightsInfo'

type OverviewParameters = {
  start_date?: string
  end_date?: string
}

/** Loads the performance in a period, and reloads it when the period changes. */
export function useListingPerformanceOverview(parameters: OverviewParameters) {
  const { listingPerformanceInsightsService: service } = useStore()
  const { start_date, end_date } = parameters
  const refetch = () => void service.fetchListingPerformanceOverview(parameters)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only send a request when the period changes
  useEffect(() => {
    if (start_date && end_date) refetch()
  }, [start_date, end_date])
  return { refetch }
}

type UpdatesParameters = {
  fromDate?: string
  toDate?: string
}

/** Loads the dates of price changes in a period. */
export function useListingPerformanceUpdates(parameters: UpdatesParameters): void {
  const { listingPerformanceInsightsService: service } = useStore()
  const { fromDate, toDate } = parameters
  // biome-ignore lint/correctness/useExhaustiveDependencies: only send a request when the period changes
  useEffect(() => {
    if (fromDate && toDate) void service.fetchListingPerformanceUpdates(parameters)
  }, [fromDate, toDate])
}
