import { useCallback } from 'react'
import { InsightType } from '../../../base/constants/insightType'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from './choices'
import { RENTAL_TRANSACTIONS_SG, SALES_TRANSACTIONS_SG } from './documents'
import type { Edge, RentalResponse, RentalTransaction, SalesResponse, SalesTransaction } from './records'
import { useProjectDetails } from './useProjectDetails'
import { queryTransactions } from './useTsot'
import { useUnitDetails } from './useUnitDetails'

/** Converts a property type to the transaction service's format: upper case, with underscores. */
export const toPropertyTypeEnum = (type?: string) => type?.toUpperCase().replace(/[\s-]/g, '_')

/** Returns the 100-sqft band that an area falls into, as in rental records. */
export function areaBand(area: number) {
  const gte = Math.floor(area / 100) * 100
  return { gte, lte: gte + 100 }
}

/**
 * Returns a function that finds the project's last transaction. The function changes with its filters, so that effects
 * that depend on it run again.
 */
export function useCurrentProjectDetails() {
  const { unitInsightsData: store } = useStore()
  const { insightType, intentType, projectInsightsBedBath } = store
  const { projectId, districtCode, propertyTypeEnum: projectType } = useProjectDetails()
  const unit = useUnitDetails()
  const isProject = insightType === InsightType.Project
  const propertyTypeEnum = toPropertyTypeEnum(isProject ? projectType : unit.propertyTypeEnum)
  const bedrooms = (isProject && projectInsightsBedBath?.bed) || unit.bedrooms
  const isSale = intentType === IntentType.Sale
  const area = !isProject && !isSale ? unit.areaSqft : undefined

  const fetchCurrentProjectDetails = useCallback(async () => {
    if (!intentType) return undefined
    const filters = {
      propertyIdOssel: projectId,
      districtCode,
      bedrooms,
      propertyTypeEnum,
      ...(area && { areaSqft: areaBand(area) })
    }
    return store.load<Edge<SalesTransaction | RentalTransaction> | undefined>({
      piece: 'currentProject',
      send: async () => {
        const edges = isSale
          ? (await queryTransactions<SalesResponse>(store, SALES_TRANSACTIONS_SG, filters)).salesTransactionsSG.edges
          : (await queryTransactions<RentalResponse>(store, RENTAL_TRANSACTIONS_SG, filters)).rentalTransactionsSG.edges
        return edges.find(({ node }) => node.propertyIdOssel === projectId)
      },
      write: found => {
        if (!found) return
        store.setCurrentProject(found)
        store.setTenureType(found.node.tenureType)
      }
    })
  }, [store, intentType, isSale, projectId, districtCode, bedrooms, propertyTypeEnum, area])

  return { fetchCurrentProjectDetails, isLoading: store.isLoadingTsot }
}
