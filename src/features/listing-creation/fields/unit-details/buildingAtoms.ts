/*
 * Connects the fields about the building, from ramp and ceiling to lifts and parking, with the use
 * cases that store them. Each `bindField` call names a use case under `set` and an `input`
 * function that joins the listing id and the control's value into that use case's argument. Fields
 * with `validate` also export an action and a result atom for the check, and the gap in their
 * tuples skips the result atom of the set action.
 */
import { bindField } from '../bindField'
import type { StepperAction } from '../StepperAction'
import { SetPropertyUseUseCase } from './codeLists'
import { SetLiftCargoUseCase, SetLiftPassengerUseCase, SetParkingSpotsUseCase } from './counters'
import {
  SetCeilingHeightUseCase,
  SetElectricityPhaseUseCase,
  SetElectricitySupplyUseCase,
  SetFloorLoadingCapacityUseCase,
  SetFloorLoadingCategoryUseCase,
  SetHighCeilingUseCase,
  SetLiftCapacityUseCase,
  SetParkingFeeUseCase,
  SetRampUseCase
} from './setUseCases'
import {
  ValidateFloorLoadingCategoryUseCase,
  ValidateHighCeilingUseCase,
  ValidatePropertyUseUseCase,
  ValidateRampUseCase
} from './validateUseCases'

/**
 * Passes on the pressed button, not a new number, because the counters' use cases work out the
 * next count from the stored one.
 */
const press = (id: string, action: StepperAction) => ({ id, action })
/**
 * Floor loading and lift capacity share this, as both use cases take the text under the key
 * `capacity`.
 */
const capacity = (id: string, capacity: string | undefined) => ({ id, capacity })

export const [setRampActionAtom, , validateRampAction, validateRampResultAtom] = bindField({
  set: SetRampUseCase,
  input: (id, ramp: boolean) => ({ id, ramp }),
  validate: ValidateRampUseCase
})

export const [setHighCeilingActionAtom, , validateHighCeilingAction, validateHighCeilingResultAtom] = bindField({
  set: SetHighCeilingUseCase,
  input: (id, isHighCeiling: boolean) => ({ id, isHighCeiling }),
  validate: ValidateHighCeilingUseCase
})

/**
 * The height has no check of its own. The high ceiling check reads it as well, so it is listed in
 * `checks`: with a high ceiling, 99 passes and 100 gives `InvalidCeilingHeight`.
 */
export const [setCeilingHeightActionAtom] = bindField({
  set: SetCeilingHeightUseCase,
  input: (id, ceilingHeight: string | undefined) => ({ id, ceilingHeight }),
  checks: [validateHighCeilingAction]
})

export const [
  setFloorLoadingCategoryActionAtom,
  ,
  validateFloorLoadingCategoryAction,
  validateFloorLoadingCategoryResultAtom
] = bindField({
  set: SetFloorLoadingCategoryUseCase,
  input: (id, category: string) => ({ id, category }),
  validate: ValidateFloorLoadingCategoryUseCase
})

export const [setFloorLoadingCapacityActionAtom] = bindField({
  set: SetFloorLoadingCapacityUseCase,
  input: capacity
})

export const [setPropertyUseActionAtom, , validatePropertyUseAction, validatePropertyUseResultAtom] = bindField({
  set: SetPropertyUseUseCase,
  // One call changes one option: with A and B stored, `{ code: 'B', checked: false }` leaves A.
  input: (id, { code, checked }: { code: string; checked: boolean }) => ({ id, code, checked }),
  validate: ValidatePropertyUseUseCase
})

export const [setElectricityPhaseActionAtom] = bindField({
  set: SetElectricityPhaseUseCase,
  input: (id, phase: string) => ({ id, phase })
})

export const [setElectricitySupplyActionAtom] = bindField({
  set: SetElectricitySupplyUseCase,
  input: (id, supply: string | undefined) => ({ id, supply })
})

export const [setLiftCargoActionAtom] = bindField({ set: SetLiftCargoUseCase, input: press })

export const [setLiftPassengerActionAtom] = bindField({
  set: SetLiftPassengerUseCase,
  input: press
})

export const [setLiftCapacityActionAtom] = bindField({
  set: SetLiftCapacityUseCase,
  input: capacity
})

export const [setParkingSpotsActionAtom] = bindField({
  set: SetParkingSpotsUseCase,
  input: press
})

/** Stores the parking fee as a string that includes the currency. */
export const [setParkingFeeActionAtom] = bindField({
  set: SetParkingFeeUseCase,
  input: (id, fee: string | undefined) => ({ id, fee })
})
