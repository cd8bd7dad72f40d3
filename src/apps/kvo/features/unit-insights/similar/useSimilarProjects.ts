import { useCallback } from 'react'
import { InsightType } from '../../../base/constants/insightType'
import { useStore } from '../../../stores/StoreProvider'
import { DateRange, DateRangeFilter, IntentType } from '../data/choices'
import { RENTAL_TRANSACTIONS_SG, SALES_TRANSACTIONS_SG } from '../data/documents'
import type { Edge, RentalResponse, RentalTransaction, SalesResponse, SalesTransaction } from '../data/records'
import { useProjectDetails } from '../data/useProjectDetails'
import { queryTransactions } from '../data/useTsot'
import { useTransactionDetailsHelper } from '../transactions/useTransactionDetailsHelper'
import { sortProjectsByDistance } from './sortProjectsByDistance'

/**
 * Finds similar projects in the district of the current one. `fetchSimilarProjects` does nothing until the current
 * project has loaded, so call it in an effect that depends on the function. The component has to be an observer.
 */
export function useSimilarProjects() {
  const { unitInsightsData: store } = useStore()
  const { insightType, intentType, currentProject } = store
  const { districtCode } = useProjectDetails()
  const { createCommonFilters } = useTransactionDetailsHelper(intentType)
  const { projectName, ...filters } = createCommonFilters()
  // Always search a whole year. The period can only be changed in the list of transactions, which can't be opened if no
  // projects are found.
  const filtersKey = JSON.stringify({ ...filters, contractDate: DateRangeFilter(DateRange.Past1Year), districtCode })
  const isReady =
    store.stateOf('currentProject') === 'loaded' &&
    (insightType === InsightType.Project || store.stateOf('tsotData') === 'loaded')

  const fetchSimilarProjects = useCallback(async () => {
    if (!isReady) return
    await store.load<Edge<SalesTransaction | RentalTransaction>[]>({
      piece: 'similarProjects',
      send: async () => {
        const similar = JSON.parse(filtersKey)
        return intentType === IntentType.Sale
          ? (await queryTransactions<SalesResponse>(store, SALES_TRANSACTIONS_SG, similar)).salesTransactionsSG.edges
          : (await queryTransactions<RentalResponse>(store, RENTAL_TRANSACTIONS_SG, similar)).rentalTransactionsSG.edges
      },
      // The response contains a project once for each of its transactions, so remove duplicates.
      write: found =>
        store.setSimilarProjects(found, [...new Set(sortProjectsByDistance(found, currentProject))].filter(Boolean))
    })
  }, [store, isReady, filtersKey, intentType, currentProject])
  return { fetchSimilarProjects }
}
