import type { Atom, Getter } from 'jotai'
import { bindField } from '../bindField'
import {
  SetFurnishingDetailsUseCase,
  SetUnitFeaturesUseCase,
  SetVisibleFeatureOptionsUseCase,
  SetVisibleFurnishingOptionsUseCase
} from './codeLists'
import { type Detail, visibleFeatureOptionsAtom, visibleFurnishingOptionsAtom } from './offers'
import { SetAirConUseCase, SetConditionUseCase, SetFurnishingUseCase } from './setUseCases'
import { ValidateConditionUseCase, ValidateFurnishingUseCase } from './validateUseCases'

/** One code to add or remove, or all chosen codes. */
export interface CodeChoice {
  code: string | readonly string[]
  checked?: boolean
}
const choice = (id: string, { code, checked }: CodeChoice) => ({ id, code, checked })

/** Adds codes to those that are offered now. */
const more = (offeredAtom: Atom<Detail[]>) => (id: string, codes: readonly string[], get: Getter) => {
  return { id, codes, current: get(offeredAtom).map(({ code }) => code) }
}

export const [setFurnishingActionAtom, , validateFurnishingAction, validateFurnishingResultAtom] = bindField({
  set: SetFurnishingUseCase,
  input: (id, furnishing: string) => ({ id, furnishing }),
  validate: ValidateFurnishingUseCase
})

export const [setFurnishingDetailsActionAtom] = bindField({
  set: SetFurnishingDetailsUseCase,
  input: choice
})

export const [setVisibleFurnishingOptionsActionAtom, setVisibleFurnishingOptionsResultAtom] = bindField({
  set: SetVisibleFurnishingOptionsUseCase,
  input: more(visibleFurnishingOptionsAtom)
})

export const [setUnitFeaturesActionAtom] = bindField({
  set: SetUnitFeaturesUseCase,
  input: choice
})

export const [setVisibleFeatureOptionsActionAtom] = bindField({
  set: SetVisibleFeatureOptionsUseCase,
  input: more(visibleFeatureOptionsAtom)
})

export const [setConditionActionAtom, , validateConditionAction, validateConditionResultAtom] = bindField({
  set: SetConditionUseCase,
  input: (id, condition: string) => ({ id, condition }),
  validate: ValidateConditionUseCase
})

export const [setAirConActionAtom] = bindField({
  set: SetAirConUseCase,
  input: (id, aircon: string) => ({ id, aircon })
})
