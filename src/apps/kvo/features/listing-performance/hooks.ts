import { useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

export { usePriceInsightsInfo } from './price/usePriceInsightsInfo'

type OverviewParameters = {
  start_date?: string
  end_date?: string
}

/** Reads the figures of these days, and again when the days change. */
export function useListingPerformanceOverview(parameters: OverviewParameters) {
  const { listingPerformanceInsightsService: service } = useStore()
  const { start_date, end_date } = parameters
  const refetch = () => void service.fetchListingPerformanceOverview(parameters)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other days have other figures
  useEffect(() => {
    if (start_date && end_date) refetch()
  }, [start_date, end_date])
  return { refetch }
}

type UpdatesParameters = {
  fromDate?: string
  toDate?: string
}

/** Reads on which of these days the price has changed. */
export function useListingPerformanceUpdates(parameters: UpdatesParameters): void {
  const { listingPerformanceInsightsService: service } = useStore()
  const { fromDate, toDate } = parameters
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (fromDate && toDate) void service.fetchListingPerformanceUpdates(parameters)
  }, [fromDate, toDate])
}
