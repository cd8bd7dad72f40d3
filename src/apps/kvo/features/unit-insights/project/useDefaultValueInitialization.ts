import { useEffect } from 'react'
import { IntentType } from '../data/choices'
import type { ListGroup } from '../sections/mappings'
import { getFirstGroupWithSublist } from '../unit-type/unitTypes'
import type { UnitTypeData } from './useUnitTypes'

/** Returns the current intent if the project has data for it, or else the other one. Undefined without any data. */
export function getDefaultIntentType(hasSales: boolean, hasRentals: boolean, current?: IntentType) {
  if (current === IntentType.Rent && hasRentals) return current
  if (hasSales) return IntentType.Sale
  return hasRentals ? IntentType.Rent : undefined
}

/** Returns the first unit type or, for HDB (public housing), the first number of bedrooms. */
export function getSalesDefaultSelection(data: readonly ListGroup[]): string[] {
  const first = getFirstGroupWithSublist(data)?.sublist?.[0] ?? data[0]
  return first ? [first.item] : []
}

export const getRentalDefaultSelection = (data: readonly string[]): string[] => data.slice(0, 1)

export function getDefaultSelection(intentType: IntentType | undefined, data: UnitTypeData): string[] {
  if (intentType === IntentType.Sale) return getSalesDefaultSelection(data as readonly ListGroup[])
  return intentType === IntentType.Rent ? getRentalDefaultSelection(data as readonly string[]) : []
}

interface Options {
  intentType?: IntentType
  unitTypeData: UnitTypeData
  selectedBedBathValues?: readonly string[]
  setSelectedBedBathValues: (values: string[]) => void
  setIntentType: (intent: IntentType) => void
  isBedBathDropdownDisabled: boolean
  isSalesMetaDataAvailable: boolean
  isRentalMetaDataAvailable: boolean
}

/** Selects a default intent (sale or rent) and unit type, until the agent selects others. */
export function useDefaultValueInitialization({
  intentType,
  unitTypeData,
  selectedBedBathValues,
  setSelectedBedBathValues,
  setIntentType,
  isBedBathDropdownDisabled,
  isSalesMetaDataAvailable,
  isRentalMetaDataAvailable
}: Options): void {
  useEffect(() => {
    if (!intentType || isBedBathDropdownDisabled) {
      const intent = getDefaultIntentType(isSalesMetaDataAvailable, isRentalMetaDataAvailable, intentType)
      if (intent) setIntentType(intent)
    }
    if (unitTypeData.length === 0 || selectedBedBathValues?.length) return
    const selection = getDefaultSelection(intentType, unitTypeData)
    if (selection.length > 0) setSelectedBedBathValues(selection)
  }, [
    intentType,
    unitTypeData,
    selectedBedBathValues,
    setSelectedBedBathValues,
    setIntentType,
    isBedBathDropdownDisabled,
    isSalesMetaDataAvailable,
    isRentalMetaDataAvailable
  ])
}
