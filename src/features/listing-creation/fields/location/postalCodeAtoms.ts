import { FieldName } from '@core/database/FieldName'
import { atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'
import { bindField } from '../bindField'
import { projectDetailsAtom } from './projectDetailsAtoms'
import { SetPostalCodeUseCase } from './setUseCases'
import { ValidatePostalCodeUseCase } from './validateUseCases'

/** With the address of the chosen project that the code belongs to. */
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
    locationId: get(projectDetailsAtom)?.addresses?.find(address => String(address.postal_code) === postalCode)?.id
  }),
  validate: ValidatePostalCodeUseCase
})

export const postalCodeAtom = atom(get => ({
  value: get(draftFieldFamily('postalCode')),
  buildProfile: get(buildProfileAtom),
  isFieldVisible: get(fieldVisibiltyFamily(FieldName.PostalCode)),
  isProjectLocationIdVisible: get(fieldVisibiltyFamily(FieldName.ProjectLocationId))
}))

/** The addresses of the chosen project. */
export const postalCodeOptionsAtom = atom(get =>
  (get(projectDetailsAtom)?.addresses ?? []).map(({ postal_code, street_no, street_name }) => {
    const value = String(postal_code ?? '')
    const street = [street_no, street_name].filter(Boolean).join(' ')
    return { value, label: street_name ? `${value} (${street})` : value }
  })
)
