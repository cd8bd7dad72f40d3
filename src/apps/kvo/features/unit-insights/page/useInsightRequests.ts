import { useEffect } from 'react'
import { InsightType } from '../../../base/constants/insightType'
import { TransactionAggregationPeriodSg, TransactionTypeSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType, ScreenType } from '../data/choices'
import { useCurrentProjectDetails } from '../data/useCurrentProjectDetails'
import { useTsot } from '../data/useTsot'
import { useTsotTransactionAggregation } from '../data/useTsotTransactionAggregation'
import { medianFilters } from '../transactions/usePastTransaction'
import { useTransactionFilters } from '../transactions/useTransactionFilters'

/** Returns a function that loads sales or rentals of the selected homes. `after` is the cursor of the next page. */
export function useTransactionPages(intentType: IntentType) {
  const { unitDetails } = useStore().unitInsightsData
  const { getData, getRentalData } = useTsot()
  // Filter by block, because other blocks have flats on the same floors.
  const filters = useTransactionFilters({ intentType, customFilters: { buildingNumber: unitDetails?.block } })
  const request = intentType === IntentType.Sale ? getData : getRentalData
  return { filters, fetchPage: (after?: string) => request(filters, false, after) }
}

/**
 * Loads the data that several cards of a page need, again after each new selection. Waits until the page `isReady`. The
 * component has to be an observer.
 */
export function useInsightRequests(isReady = true) {
  const { unitInsightsData: store } = useStore()
  const { selectionVersion, insightType, intentType, projectDetails, unitDetails, selectedBedBathValues } = store
  const { getTransactionAggregationData } = useTsotTransactionAggregation()
  const { fetchCurrentProjectDetails } = useCurrentProjectDetails()
  const sales = useTransactionPages(IntentType.Sale)
  const rentals = useTransactionPages(IntentType.Rent)
  const isProject = insightType === InsightType.Project
  // A unit's details come from its last sale, so it always needs the sales.
  const needsSales = isReady && (!isProject || intentType === IntentType.Sale)
  const needsRentals = isReady && intentType === IntentType.Rent
  const isUnitKnown = isProject || store.stateOf('tsotData') === 'loaded'

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the sales when these change
  useEffect(() => {
    if (needsSales && store.stateOf('tsotData') !== 'loaded') void sales.fetchPage()
  }, [store, needsSales, sales.filters, projectDetails, unitDetails, selectedBedBathValues])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the rentals when these change
  useEffect(() => {
    if (needsRentals && store.stateOf('tsotRentalData') !== 'loaded') void rentals.fetchPage()
  }, [store, needsRentals, rentals.filters, projectDetails, unitDetails, selectedBedBathValues])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the project's sale after each selection
  useEffect(() => {
    if (isReady && isUnitKnown) void fetchCurrentProjectDetails()
  }, [isReady, isUnitKnown, fetchCurrentProjectDetails, selectionVersion])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the medians when these change
  useEffect(() => {
    if (!isReady) return
    const { projectInsightsBedBath } = store
    for (const type of Object.values(TransactionTypeSg)) {
      const intent = type === TransactionTypeSg.Sales ? IntentType.Sale : IntentType.Rent
      void getTransactionAggregationData(
        medianFilters({ projectDetails, projectInsightsBedBath, intentType: intent }),
        TransactionAggregationPeriodSg.Last5Year,
        type,
        ScreenType.AiSummary
      )
    }
  }, [store, isReady, getTransactionAggregationData, projectDetails, unitDetails, selectedBedBathValues])
}
