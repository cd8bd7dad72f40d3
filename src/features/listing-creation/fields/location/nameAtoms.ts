import { FieldName } from '@core/database/FieldName'
import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { bindCheck } from '../bindCheck'
import { bindField } from '../bindField'
import { SetAlternatePropertyNameUseCase, SetLocationTextUseCase, SetPropertyNameUseCase } from './setUseCases'
import { shownField } from './shownField'
import {
  ValidateAlternatePropertyNameUseCase,
  ValidateLocationTextUseCase,
  ValidatePropertyNameUseCase
} from './validateUseCases'

export const [validateLocationTextAction, validateLocationTextResultAtom] = bindCheck({
  validate: ValidateLocationTextUseCase
})
export const [setLocationActionAtom, setLocationResultAtom] = bindField({
  set: SetLocationTextUseCase,
  input: (id, locationText: string) => ({ id, locationText })
})
export const locationAtom = atom(get => ({ value: get(draftFieldFamily('locationText')) }))

export const [
  setPropertyNameActionAtom,
  setPropertyNameResultAtom,
  validatePropertyNameAction,
  validatePropertyNameResultAtom
] = bindField({
  set: SetPropertyNameUseCase,
  input: (id, propertyName: string) => ({ id, propertyName }),
  validate: ValidatePropertyNameUseCase
})
export const propertyNameAtom = shownField('propertyName', FieldName.PropertyName)

export const [validateAlternatePropertyNameAction, validateAlternatePropertyNameResultAtom] = bindCheck({
  validate: ValidateAlternatePropertyNameUseCase
})
export const [setAlternatePropertyNameActionAtom, setAlternatePropertyNameResultAtom] = bindField({
  set: SetAlternatePropertyNameUseCase,
  input: (id, propertyName: string) => ({ id, propertyName }),
  checks: [validateAlternatePropertyNameAction]
})
export const alternatePropertyNameAtom = shownField('alternatePropertyName', FieldName.AlternatePropertyName)
