import { FieldName } from '@core/database/FieldName'
import { atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'
import { bindField } from '../bindField'
import { projectDetailsAtom } from './projectDetailsAtoms'
import { SetPostalCodeUseCase } from './setUseCases'
import { ValidatePostalCodeUseCase } from './validateUseCases'

const addressesAtom = atom(get => get(projectDetailsAtom)?.addresses ?? [])

/** Stores a postal code. If one of the project's addresses has this code, the draft gets that address. */
export const [
  setPostalCodeActionAtom,
  setPostalCodeResultAtom,
  validatePostalCodeAction,
  validatePostalCodeResultAtom
] = bindField({
  set: SetPostalCodeUseCase,
  input: (id, postalCode: string, get) => ({
    id,
    postalCode,
    address: postalCode ? get(addressesAtom).find(address => String(address.postal_code) === postalCode) : undefined
  }),
  validate: ValidatePostalCodeUseCase
})

/** Selects one of the project's addresses by its ID, because several may share a postal code. */
export const [selectAddressActionAtom] = bindField({
  set: SetPostalCodeUseCase,
  input: (id, addressId: string, get) => ({
    id,
    address: get(addressesAtom).find(address => String(address.id) === addressId)
  }),
  checks: [validatePostalCodeAction]
})

export const postalCodeAtom = atom(get => ({
  value: get(draftFieldFamily('postalCode')),
  buildProfile: get(buildProfileAtom),
  isFieldVisible: get(fieldVisibiltyFamily(FieldName.PostalCode)),
  isProjectLocationIdVisible: get(fieldVisibiltyFamily(FieldName.ProjectLocationId))
}))

/** Postal codes to choose from: one option for each address of the selected project. */
export const postalCodeOptionsAtom = atom(get =>
  get(addressesAtom).map(({ id, postal_code, street_no, street_name }) => {
    const street = [street_no, street_name].filter(Boolean).join(' ')
    const name = postal_code ? (street_name ? `${postal_code} (${street})` : String(postal_code)) : street
    return { id: String(id), name }
  })
)
export const selectedAddressAtom = atom(get => {
  const id = String(get(draftFieldFamily('projectLocationId')) ?? '')
  return get(postalCodeOptionsAtom).find(option => option.id === id)
})
