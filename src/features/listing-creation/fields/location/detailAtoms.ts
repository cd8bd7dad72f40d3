import { FieldName } from '@core/database/FieldName'
import { toGregorianYear } from '@core/dates/toGregorianYear'
import { BuildProfile } from '@platform/build/BuildProfile'
import { atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'
import { bindField } from '../bindField'
import { createFieldAtom } from './createFieldAtom'
import { hdbEstateOptionsAtom } from './options'
import {
  SetBumiLotUseCase,
  SetCompletionYearUseCase,
  SetDeveloperNameUseCase,
  SetDirectionUseCase,
  SetGoogleMapsPlusCodeUseCase,
  SetHdbEstateUseCase,
  SetLandTitleTypeUseCase,
  SetLeaseYearRemainingUseCase,
  SetPropertyFacilitiesUseCase,
  SetStreetUseCase,
  SetTenureUseCase,
  SetTitleTypeUseCase
} from './setUseCases'
import {
  ValidateCompletionYearUseCase,
  ValidateGoogleMapsPlusCodeUseCase,
  ValidateHdbEstateUseCase,
  ValidateLandTitleTypeUseCase,
  ValidateLeaseYearRemainingUseCase,
  ValidateStreetUseCase,
  ValidateTenureUseCase,
  ValidateTitleTypeUseCase
} from './validateUseCases'

export const [setBumiLotActionAtom, setBumiLotResultAtom] = bindField({
  set: SetBumiLotUseCase,
  input: (id, bumiLot: string) => ({ id, bumiLot })
})
export const bumiLotAtom = atom(get => ({
  value: get(draftFieldFamily('bumiLot')) || undefined,
  isNewListing: !get(draftFieldFamily('statusCode')),
  isFieldVisible: get(fieldVisibiltyFamily(FieldName.BumiLot))
}))

export const [
  setCompletionYearActionAtom,
  setCompletionYearResultAtom,
  validateCompletionYearAction,
  validateCompletionYearResultAtom
] = bindField({
  set: SetCompletionYearUseCase,
  input: (id, year: string, get) => ({
    id,
    completionYear: get(buildProfileAtom) === BuildProfile.Thailand ? String(toGregorianYear(year)) : year
  }),
  validate: ValidateCompletionYearUseCase
})
export const completionYearAtom = createFieldAtom('completionYear', FieldName.CompletionYear)

export const [setDeveloperNameActionAtom, setDeveloperNameResultAtom] = bindField({
  set: SetDeveloperNameUseCase,
  input: (id, developerName: string) => ({ id, developerName })
})
export const developerNameAtom = createFieldAtom('developerName', FieldName.DeveloperName)

export const [setDirectionActionAtom, setDirectionResultAtom] = bindField({
  set: SetDirectionUseCase,
  input: (id, direction: string | undefined) => ({ id, direction })
})
export const directionAtom = createFieldAtom('direction', FieldName.Direction)

export const [
  setGoogleMapsPlusCodeActionAtom,
  setGoogleMapsPlusCodeResultAtom,
  validateGoogleMapsPlusCodeAction,
  validateGoogleMapsPlusCodeResultAtom
] = bindField({
  set: SetGoogleMapsPlusCodeUseCase,
  input: (id, googleMapsPlusCode: string) => ({ id, googleMapsPlusCode }),
  validate: ValidateGoogleMapsPlusCodeUseCase
})
export const googleMapsPlusCodeAtom = createFieldAtom('googleMapsPlusCode', FieldName.GoogleMapsPlusCode)

/** Estate of an HDB (public housing) flat. An estate that isn't among the options clears the field. */
export const [setHdbEstateActionAtom, setHdbEstateResultAtom, validateHdbEstateAction, validateHdbEstateResultAtom] =
  bindField({
    set: SetHdbEstateUseCase,
    input: (id, code: string, get) => ({
      id,
      hdbEstate: get(hdbEstateOptionsAtom).find(option => option.code === code)?.code
    }),
    validate: ValidateHdbEstateUseCase
  })
export const hdbEstateAtom = atom(get => {
  const code = get(draftFieldFamily('hdbEstate'))
  return {
    code,
    value: get(hdbEstateOptionsAtom).find(option => option.code === String(code))?.description,
    isFieldVisible: get(fieldVisibiltyFamily(FieldName.HdbEstate))
  }
})

export const [
  setLandTitleTypeActionAtom,
  setLandTitleTypeResultAtom,
  validateLandTitleTypeAction,
  validateLandTitleTypeResultAtom
] = bindField({
  set: SetLandTitleTypeUseCase,
  input: (id, landTitleType: string | undefined) => ({ id, landTitleType }),
  validate: ValidateLandTitleTypeUseCase
})
export const landTitleTypeAtom = atom(get => ({
  value: get(draftFieldFamily('landTitleType')) || undefined,
  isFieldVisible: get(fieldVisibiltyFamily(FieldName.LandTitleType))
}))

export const [
  setLeaseYearRemainingActionAtom,
  setLeaseYearRemainingResultAtom,
  validateLeaseYearRemainingAction,
  validateLeaseYearRemainingResultAtom
] = bindField({
  set: SetLeaseYearRemainingUseCase,
  input: (id, leaseYearRemaining: string) => ({ id, leaseYearRemaining }),
  validate: ValidateLeaseYearRemainingUseCase
})
export const leaseYearRemainingAtom = createFieldAtom('leaseYearRemaining', FieldName.LeaseYearRemaining)

export const [setPropertyFacilitiesActionAtom, setPropertyFacilitiesResultAtom] = bindField({
  set: SetPropertyFacilitiesUseCase,
  input: (id, propertyFacilities: string | undefined) => ({ id, propertyFacilities })
})
export const propertyFacilitiesAtom = createFieldAtom('propertyFacilities', FieldName.PropertyFacilities)

export const [setStreetActionAtom, setStreetResultAtom, validateStreetAction, validateStreetResultAtom] = bindField({
  set: SetStreetUseCase,
  input: (id, street: string) => ({ id, street }),
  validate: ValidateStreetUseCase
})
export const streetAtom = createFieldAtom('street', FieldName.Street)

export const [setTenureActionAtom, setTenureResultAtom, validateTenureAction, validateTenureResultAtom] = bindField({
  set: SetTenureUseCase,
  input: (id, tenure: string) => ({ id, tenure }),
  validate: ValidateTenureUseCase
})
export const tenureAtom = createFieldAtom('tenure', FieldName.Tenure)
export const isTenureMandatoryAtom = atom(
  get =>
    get(draftFieldFamily('projectIsVerified')) !== true &&
    ['R', 'C'].includes(get(draftFieldFamily('projectCategoryTypeCode')) ?? '')
)

export const [setTitleTypeActionAtom, setTitleTypeResultAtom, validateTitleTypeAction, validateTitleTypeResultAtom] =
  bindField({
    set: SetTitleTypeUseCase,
    input: (id, titleType: string) => ({ id, titleType }),
    validate: ValidateTitleTypeUseCase,
    isChecked: titleType => titleType.trim() !== ''
  })
export const titleTypeAtom = createFieldAtom('titleType', FieldName.TitleType)
