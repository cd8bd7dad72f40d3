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
 * Loads the data that several cards of a page share, and reloads it when the agent selects another project, unit or
 * unit type, or switches between sales and rentals. Waits until `isReady`. The component has to be an observer.
 */
export function useInsightRequests(isReady = true) {
  const { unitInsightsData: store } = useStore()
  const { selectionVersion, insightType, intentType, projectDetails, unitDetails, selectedBedBathValues } = store
  const { getTransactionAggregationData } = useTsotTransactionAggregation()
  const { fetchCurrentProjectDetails } = useCurrentProjectDetails()
  const sales = useTransactionPages(IntentType.Sale)
  const rentals = useTransactionPages(IntentType.Rent)
  const isProject = insightType === InsightType.Project
  // Always load the sales for a unit, because its details come from its last sale.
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

  // Find the project's last transaction again after each selection, because the store has cleared it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `selectionVersion` triggers a request for each selection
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
