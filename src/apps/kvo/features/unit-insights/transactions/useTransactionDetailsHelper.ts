import { useCallback, useMemo } from 'react'
import { InsightType } from '../../../base/constants/insightType'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { TransactionFilters } from '../data/filters'
import type { SalesTransaction } from '../data/records'
import { areaBand, toPropertyTypeEnum } from '../data/useCurrentProjectDetails'
import { useProjectDetails } from '../data/useProjectDetails'
import { useTsot } from '../data/useTsot'
import { useUnitDetails } from '../data/useUnitDetails'

/** Maximum difference in age between the project and similar ones, in years. */
const YEARS = 5

/** Loads sales or rentals in similar projects. The component has to be an observer. */
export function useTransactionDetailsHelper(intent?: IntentType) {
  const { insightType, projectInsightsBedBath, unitBedrooms, filters, currentProject, tenureType, similarProjects } =
    useStore().unitInsightsData
  const { getData, getRentalData } = useTsot()
  const project = useProjectDetails()
  const unit = useUnitDetails()
  const isProject = insightType === InsightType.Project
  const isSale = intent === IntentType.Sale

  // If the unit was never sold, use the project's property type, and the bedrooms from the list in which the agent
  // selected the unit.
  const type = (isProject ? undefined : unit.propertyTypeEnum) ?? project.propertyTypeEnum
  const bedrooms = (isProject && projectInsightsBedBath?.bed) || (unit.bedrooms ?? unitBedrooms)
  const last: Partial<SalesTransaction> | undefined = currentProject?.node
  // Rental records don't contain the completion year, so use the project's.
  const year = Number(last && (last.completionYear ?? project.projectCompletedYear)) || undefined
  const area = !isProject && intent === IntentType.Rent ? unit.areaSqft : undefined

  const common = useMemo(
    (): TransactionFilters => ({
      ...filters,
      propertyTypeEnum: toPropertyTypeEnum(type),
      bedrooms,
      contractDate: { gte: filters.contractDate?.gte, lte: filters.contractDate?.lte },
      ...(isSale && {
        completionYear: { gte: year && year - YEARS, lte: year && year + YEARS },
        ...(tenureType && { tenureType })
      }),
      ...(area && { areaSqft: areaBand(area) })
    }),
    [filters, type, bedrooms, isSale, year, tenureType, area]
  )
  const createCommonFilters = useCallback(() => common, [common])

  /** Loads the transactions that match the filters. `after` is the cursor of the next page. */
  const callTransactionAPI = useCallback(
    (requestedFilters: TransactionFilters, after?: string) => {
      const matchingProject = [currentProject, ...(similarProjects ?? [])].find(
        each => each?.node.projectName === requestedFilters.projectName
      )
      // Filter by ID, too, because another project's name may begin with this one's.
      const filtersWithId = { propertyIdOssel: matchingProject?.node.propertyIdOssel, ...requestedFilters }
      return isSale ? getData(filtersWithId, true, after) : getRentalData(filtersWithId, true, after)
    },
    [isSale, getData, getRentalData, currentProject, similarProjects]
  )

  const fetchSimilarTransactions = useCallback(
    async (setLoading?: (isLoading: boolean) => void) => {
      if (!common.projectName) return
      setLoading?.(true)
      await callTransactionAPI(common)
      setLoading?.(false)
    },
    [common, callTransactionAPI]
  )

  return { callTransactionAPI, fetchSimilarTransactions, createCommonFilters }
}
