/*
 * Connects the floor size and land area, with their lengths and widths, to the use cases that
 * store and check them. Sizes are stored after a delay, and a new floor size also triggers the
 * check of the price per area. Lengths and widths trigger a check of the pair. For the land area,
 * typedLandAreaAtom remembers what is waiting to be stored, so that a change of unit in the
 * meantime doesn't lose the size.
 */
import { atom } from 'jotai'
import { bindCheck } from '../bindCheck'
import { bindField } from '../bindField'
import { checkPricePerAreaAgainAction } from '../price/priceAtoms'
import { type LandArea, SetLandAreaUnitUseCase, SetLandAreaUseCase } from './landArea'
import {
  SetFloorSizeLengthUseCase,
  SetFloorSizeUseCase,
  SetFloorSizeWidthUseCase,
  SetLandAreaLengthUseCase,
  SetLandAreaWidthUseCase
} from './setUseCases'
import {
  ValidateFloorSizeDimensionUseCase,
  ValidateFloorSizeUseCase,
  ValidateLandAreaDimensionUseCase,
  ValidateLandAreaUseCase
} from './validateUseCases'

const debounceTime = 300
/**
 * Floor and land share these builders, because their use cases expect the same keys.
 */
const length = (id: string, length: string | undefined) => ({ id, length })
const width = (id: string, width: string | undefined) => ({ id, width })

export const [setFloorSizeActionAtom, , validateFloorSizeAction, validateFloorSizeResultAtom] = bindField({
  set: SetFloorSizeUseCase,
  input: (id, { size, unit }: { size?: string | undefined; unit?: string | undefined }) => ({ id, size, unit }),
  debounceTime,
  validate: ValidateFloorSizeUseCase,
  checks: [checkPricePerAreaAgainAction]
})

/**
 * Belongs to the pair rather than to one field, so it has no setter. Changing either the length or
 * the width runs it.
 */
export const [validateFloorSizeDimensionAction, validateFloorSizeDimensionResultAtom] = bindCheck({
  validate: ValidateFloorSizeDimensionUseCase
})
const floorChecks = { checks: [validateFloorSizeDimensionAction] }
export const [setFloorSizeLengthActionAtom] = bindField({
  set: SetFloorSizeLengthUseCase,
  input: length,
  ...floorChecks
})
export const [setFloorSizeWidthActionAtom] = bindField({
  set: SetFloorSizeWidthUseCase,
  input: width,
  ...floorChecks
})

/**
 * Not exported, because storing a land area directly would bypass typedLandAreaAtom.
 */
const [storeLandAreaAtom, , validateLandAreaAction, validateLandAreaResultAtom] = bindField({
  set: SetLandAreaUseCase,
  input: (id, { size, unit }: LandArea) => ({ id, size, unit }),
  debounceTime,
  validate: ValidateLandAreaUseCase
})

export { validateLandAreaAction, validateLandAreaResultAtom }

/** A land area that the agent has typed, but that isn't stored yet. */
const typedLandAreaAtom = atom<LandArea | undefined>(undefined)

export const setLandAreaActionAtom = atom(null, async (get, set, area: LandArea) => {
  // Must come before the wait below, so that a change of unit during the delay finds the area.
  set(typedLandAreaAtom, area)
  await set(storeLandAreaAtom, area)
  // Compares by identity, because a newer area may have been typed during the wait. If '12'
  // finishes storing after '120' was typed, '120' must stay remembered.
  if (get(typedLandAreaAtom) === area) set(typedLandAreaAtom, undefined)
})

const [storeLandAreaUnitAtom] = bindField({
  set: SetLandAreaUnitUseCase,
  input: (id, unit: string) => ({ id, unit })
})

/**
 * Changes the unit of the land area. If the agent has just typed a size that isn't stored yet, stores both together,
 * because storing the size later would restore the old unit.
 */
export const setLandAreaUnitActionAtom = atom(null, (get, set, unit: string): Promise<void> => {
  const typed = get(typedLandAreaAtom)
  // With { size: '5', unit: 'sqft' } waiting and 'acre' chosen, this stores '5' with 'acre'. With
  // nothing waiting, only the unit is sent.
  return typed ? set(setLandAreaActionAtom, { ...typed, unit }) : set(storeLandAreaUnitAtom, unit)
})

export const [validateLandAreaDimensionAction, validateLandAreaDimensionResultAtom] = bindCheck({
  validate: ValidateLandAreaDimensionUseCase
})
const landChecks = { checks: [validateLandAreaDimensionAction] }
export const [setLandAreaLengthActionAtom] = bindField({
  set: SetLandAreaLengthUseCase,
  input: length,
  ...landChecks
})
export const [setLandAreaWidthActionAtom] = bindField({
  set: SetLandAreaWidthUseCase,
  input: width,
  ...landChecks
})
