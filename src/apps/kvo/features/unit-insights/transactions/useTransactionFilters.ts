import { useMemo } from 'react'
import { InsightType } from '../../../base/constants/insightType'
import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { TransactionFilters } from '../data/filters'
import { areaBand } from '../data/useCurrentProjectDetails'
import { useProjectDetails } from '../data/useProjectDetails'
import { useUnitDetails } from '../data/useUnitDetails'
import { isStudio } from '../unit-type/roomCounts'
import { useBedBathTracking } from '../unit-type/useBedBathTracking'

interface Options {
  /**
   * Additional filters, only used for units. Ignored for rentals of condos, and of HDB units with a known size, which
   * are looked up by project and size only.
   */
  customFilters?: TransactionFilters
  intentType?: IntentType
}

/** Returns the filters for transactions of the selected project or unit. The component has to be an observer. */
export function useTransactionFilters({
  customFilters,
  intentType = IntentType.Sale
}: Options = {}): TransactionFilters {
  const { insightType, unitDetails, projectDetails, selectedBedBathValues } = useStore().unitInsightsData
  const { projectId, streetName } = useProjectDetails()
  const { areaSqft: area } = useUnitDetails()
  const { currentBedroomCount, currentBathroomCount } = useBedBathTracking(selectedBedBathValues)
  const hasBedrooms = Number(currentBedroomCount) > 0 || isStudio(selectedBedBathValues)
  const group = projectDetails?.property_type_group
  // Compare the content, because callers create a new object on each render.
  const custom = JSON.stringify(customFilters ?? {})

  return useMemo(() => {
    const isRent = intentType === IntentType.Rent
    const base = { propertyIdOssel: projectId }
    if (insightType === InsightType.Project) {
      const bathrooms = intentType === IntentType.Sale ? Number(currentBathroomCount) : 0
      return {
        ...base,
        ...(bathrooms && { bathrooms }),
        ...(hasBedrooms && { bedrooms: currentBedroomCount! })
      }
    }
    if (!unitDetails) return { address: streetName }

    const extras: TransactionFilters = JSON.parse(custom)
    const areaSqft = area ? areaBand(area) : { gte: 0, lte: 0 }
    const { block: buildingNumber, floor, stack, storey, flatTypeName } = unitDetails
    if (group === PropertyTypeGroup.Condo)
      return isRent ? { ...base, areaSqft } : { ...base, ...extras, buildingNumber, floor, stack }
    if (group === PropertyTypeGroup.Hdb)
      return isRent && unitDetails.areaSqft ? { ...base, areaSqft } : { ...base, ...extras, storey, flatTypeName }
    return { ...base, ...extras, ...(isRent && { areaSqft }) }
  }, [
    insightType,
    intentType,
    projectId,
    streetName,
    unitDetails,
    area,
    group,
    custom,
    currentBedroomCount,
    hasBedrooms,
    currentBathroomCount
  ])
}
