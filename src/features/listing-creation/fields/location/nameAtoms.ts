import { FieldName } from '@core/database/FieldName'
import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { bindCheck } from '../bindCheck'
import { bindField } from '../bindField'
import { storedIn } from '../createSetUseCase'
import { createFieldAtom } from './createFieldAtom'
import { SetAlternatePropertyNameUseCase } from './setUseCases'
import {
  ValidateAlternatePropertyNameUseCase,
  ValidateLocationTextUseCase,
  ValidatePropertyNameUseCase
} from './validateUseCases'

export const [validateLocationTextAction, validateLocationTextResultAtom] = bindCheck({
  validate: ValidateLocationTextUseCase
})
export const [setLocationActionAtom, setLocationResultAtom] = bindField(storedIn('locationText'))
export const locationAtom = atom(get => ({ value: get(draftFieldFamily('locationText')) }))

export const [
  setPropertyNameActionAtom,
  setPropertyNameResultAtom,
  validatePropertyNameAction,
  validatePropertyNameResultAtom
] = bindField({
  ...storedIn('propertyName'),
  validate: ValidatePropertyNameUseCase
})
export const propertyNameAtom = createFieldAtom('propertyName', FieldName.PropertyName)

export const [validateAlternatePropertyNameAction, validateAlternatePropertyNameResultAtom] = bindCheck({
  validate: ValidateAlternatePropertyNameUseCase
})
export const [setAlternatePropertyNameActionAtom, setAlternatePropertyNameResultAtom] = bindField({
  set: SetAlternatePropertyNameUseCase,
  input: (id, propertyName: string) => ({ id, propertyName }),
  checks: [validateAlternatePropertyNameAction]
})
export const alternatePropertyNameAtom = createFieldAtom('alternatePropertyName', FieldName.AlternatePropertyName)
