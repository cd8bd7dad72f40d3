/*
 * Connects the furnishing, feature, condition and air conditioning fields with the use cases that
 * store them. Furnishing details and unit features have two actions: one changes which options are
 * selected, the other which options are visible to choose from. The latter sends the visible codes
 * along, read from the atoms in `visibleOptions`. Furnishing and condition also have a check.
 */
import type { Atom, Getter } from 'jotai'
import { bindField } from '../bindField'
import {
  SetFurnishingDetailsUseCase,
  SetUnitFeaturesUseCase,
  SetVisibleFeatureOptionsUseCase,
  SetVisibleFurnishingOptionsUseCase
} from './codeLists'
import { SetAirConUseCase, SetConditionUseCase, SetFurnishingUseCase } from './setUseCases'
import { ValidateConditionUseCase, ValidateFurnishingUseCase } from './validateUseCases'
import { type Detail, visibleFeatureOptionsAtom, visibleFurnishingOptionsAtom } from './visibleOptions'

/** A change to a multiple-choice field: one option's code to add or remove, or the codes of all selected options. */
export interface CodeSelection {
  /**
   * An array replaces the stored codes as a whole, and `checked` then has no effect.
   */
  code: string | readonly string[]
  /**
   * Leaving this out with a single code removes that code, as if it were false.
   */
  checked?: boolean
}
const toSelectionInput = (id: string, { code, checked }: CodeSelection) => ({ id, code, checked })

/** Creates the `input` function of a field that makes more options visible. Passes on those already visible. */
const addedOptions = (visibleOptionsAtom: Atom<Detail[]>) => (id: string, codes: readonly string[], get: Getter) => {
  // The use case falls back to `current` only while the draft holds null. With A and B visible by
  // default, adding C then stores `A,B,C`; without `current`, the defaults would be lost.
  return { id, codes, current: get(visibleOptionsAtom).map(({ code }) => code) }
}

export const [setFurnishingActionAtom, , validateFurnishingAction, validateFurnishingResultAtom] = bindField({
  set: SetFurnishingUseCase,
  input: (id, furnishing: string) => ({ id, furnishing }),
  validate: ValidateFurnishingUseCase
})

export const [setFurnishingDetailsActionAtom] = bindField({
  set: SetFurnishingDetailsUseCase,
  input: toSelectionInput
})

export const [setVisibleFurnishingOptionsActionAtom, setVisibleFurnishingOptionsResultAtom] = bindField({
  set: SetVisibleFurnishingOptionsUseCase,
  input: addedOptions(visibleFurnishingOptionsAtom)
})

export const [setUnitFeaturesActionAtom] = bindField({
  set: SetUnitFeaturesUseCase,
  input: toSelectionInput
})

export const [setVisibleFeatureOptionsActionAtom] = bindField({
  set: SetVisibleFeatureOptionsUseCase,
  input: addedOptions(visibleFeatureOptionsAtom)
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
