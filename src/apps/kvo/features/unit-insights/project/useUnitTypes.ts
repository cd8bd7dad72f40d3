import { useMemo } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { ProjectMetaData } from '../data/records'
import type { ListGroup } from '../sections/mappings'
import { transformTsotToUnitTypeTicklist } from '../unit-type/unitTypes'

/** Groups of unit types for sales, or numbers of bedrooms for rentals. */
export type UnitTypeData = readonly ListGroup[] | readonly string[]

/** Returns the unit types of a project's sales and rentals. */
export const unitTypesOf = (metaData: ProjectMetaData): { sales: ListGroup[]; rentals: string[] } => ({
  sales: transformTsotToUnitTypeTicklist(metaData),
  rentals: (metaData.rentalMetadataSG.metadata.bedrooms ?? []).map(String)
})

const none = { sales: [], rentals: [] }

/** Returns the unit types that can be selected. The component has to be an observer. */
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
    /** True once a unit type is selected, or if the project has no unit types. */
    isUnitTypeReady: tsotProjectMetaData !== undefined && (selectedBedBathValues.length > 0 || !isAnyAvailable)
  }
}
