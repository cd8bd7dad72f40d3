import { useMemo } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { ProjectMetaData } from '../data/records'
import type { ListGroup } from '../sections/mappings'
import { transformTsotToUnitTypeTicklist } from '../unit-type/unitTypes'

/** Groups of what was sold, or the numbers of bedrooms of what was let. */
export type UnitTypeData = readonly ListGroup[] | readonly string[]

/** The types of what was sold in a project, and of what was let. */
export const unitTypesOf = (metaData: ProjectMetaData): { sales: ListGroup[]; rentals: string[] } => ({
  sales: transformTsotToUnitTypeTicklist(metaData),
  rentals: (metaData.rentalMetadataSG.metadata.bedrooms ?? []).map(String)
})

const none = { sales: [], rentals: [] }

/** The types of homes that can be chosen in the project. The screen has to observe the store. */
export function useUnitTypes() {
  const { tsotProjectMetaData, intentType, selectedBedBathValues } = useStore().unitInsightsData
  const { sales, rentals } = useMemo(
    () => (tsotProjectMetaData ? unitTypesOf(tsotProjectMetaData) : none),
    [tsotProjectMetaData]
  )
  const unitTypesFor = (intent?: IntentType): UnitTypeData => (intent === IntentType.Rent ? rentals : sales)
  const isSalesMetaDataAvailable = sales.length > 0
  const isRentalMetaDataAvailable = rentals.length > 0
  const isAnyAvailable = isSalesMetaDataAvailable || isRentalMetaDataAvailable
  return {
    unitTypesFor,
    unitTypeData: unitTypesFor(intentType),
    isSalesMetaDataAvailable,
    isRentalMetaDataAvailable,
    /** Whether a type is chosen, or there is none to choose. */
    isSettled: tsotProjectMetaData !== undefined && (selectedBedBathValues.length > 0 || !isAnyAvailable)
  }
}
