/*
 * Connects the fields about rooms to the use cases that store and check them. Each bindField call
 * returns a set action, its result, a validate action and its result, in that order, and the
 * exports take only the positions they need. The input function combines the listing's id with the
 * caller's value into the object that the use case expects.
 */
import { bindField } from '../bindField'
import type { StepperAction } from '../StepperAction'
import { SetBathroomUseCase, SetBedroomUseCase, SetExtraroomUseCase } from './counters'
import { SetHdbTypeUseCase, SetRoomSizeUseCase, SetRoomTypeUseCase } from './setUseCases'
import {
  ValidateBathroomUseCase,
  ValidateBedroomUseCase,
  ValidateHdbTypeUseCase,
  ValidateRoomSizeUseCase,
  ValidateRoomTypeUseCase
} from './validateUseCases'

/**
 * Counters receive the pressed button rather than a new number, because the use case works out the
 * next count from the stored one.
 */
const press = (id: string, action: StepperAction) => ({ id, action })

export const [setBedroomActionAtom, setBedroomResultAtom, validateBedroomAction, validateBedroomResultAtom] = bindField(
  { set: SetBedroomUseCase, input: press, validate: ValidateBedroomUseCase }
)

export const [setBathroomActionAtom, setBathroomResultAtom, validateBathroomAction, validateBathroomResultAtom] =
  bindField({ set: SetBathroomUseCase, input: press, validate: ValidateBathroomUseCase })

/**
 * Has no rule, so there is nothing to validate.
 */
export const [setExtraroomActionAtom] = bindField({ set: SetExtraroomUseCase, input: press })

export const [setRoomTypeActionAtom, , validateRoomTypeAction, validateRoomTypeResultAtom] = bindField({
  set: SetRoomTypeUseCase,
  input: (id, code: string) => ({ id, code }),
  validate: ValidateRoomTypeUseCase
})

export const [setRoomSizeActionAtom, , validateRoomSizeAction, validateRoomSizeResultAtom] = bindField({
  set: SetRoomSizeUseCase,
  // Passes the text on as typed. SetRoomSizeUseCase parses it, and undefined leads to no size.
  input: (id, size: string | undefined) => ({ id, size }),
  validate: ValidateRoomSizeUseCase
})

export const [setHdbTypeActionAtom, , validateHdbTypeAction, validateHdbTypeResultAtom] = bindField({
  set: SetHdbTypeUseCase,
  input: (id, code: string) => ({ id, code }),
  validate: ValidateHdbTypeUseCase
})
