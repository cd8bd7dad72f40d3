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

/** Asks for what was sold or let of the chosen homes; `after` is where the next page begins. */
export function useTransactionPages(intentType: IntentType) {
  const { unitDetails } = useStore().unitInsightsData
  const { getData, getRentalData } = useTsot()
  // Other blocks have flats on the same floors.
  const filters = useTransactionFilters({ intentType, customFilters: { buildingNumber: unitDetails?.block } })
  const request = intentType === IntentType.Sale ? getData : getRentalData
  return { filters, fetchPage: (after?: string) => request(filters, false, after) }
}

/**
 * Asks for what several cards of a page tell, again whenever something else is chosen. Nothing is asked for before the
 * page `isReady`. The screen has to observe the store.
 */
export function useInsightRequests(isReady = true) {
  const { unitInsightsData: store } = useStore()
  const { choice, insightType, intentType, projectDetails, unitDetails, selectedBedBathValues } = store
  const { getTransactionAggregationData } = useTsotTransactionAggregation()
  const { fetchCurrentProjectDetails } = useCurrentProjectDetails()
  const sales = useTransactionPages(IntentType.Sale)
  const rentals = useTransactionPages(IntentType.Rent)
  const isProject = insightType === InsightType.Project
  // What is known of a unit comes from its last sale.
  const needsSales = isReady && (!isProject || intentType === IntentType.Sale)
  const needsRentals = isReady && intentType === IntentType.Rent
  const isUnitKnown = isProject || store.stateOf('tsotData') === 'answered'

  // biome-ignore lint/correctness/useExhaustiveDependencies: with these, the store empties the sales
  useEffect(() => {
    if (needsSales && store.stateOf('tsotData') !== 'answered') void sales.fetchPage()
  }, [store, needsSales, sales.filters, projectDetails, unitDetails, selectedBedBathValues])

  // biome-ignore lint/correctness/useExhaustiveDependencies: with these, the store empties the rentals
  useEffect(() => {
    if (needsRentals && store.stateOf('tsotRentalData') !== 'answered') void rentals.fetchPage()
  }, [store, needsRentals, rentals.filters, projectDetails, unitDetails, selectedBedBathValues])

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each choice, the store empties the current project
  useEffect(() => {
    if (isReady && isUnitKnown) void fetchCurrentProjectDetails()
  }, [isReady, isUnitKnown, fetchCurrentProjectDetails, choice])

  // biome-ignore lint/correctness/useExhaustiveDependencies: with a unit, the store empties the medians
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
