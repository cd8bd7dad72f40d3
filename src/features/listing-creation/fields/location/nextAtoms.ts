import { atom } from 'jotai'
import { bindNext } from '../bindNext'
import {
  validateCompletionYearAction,
  validateCompletionYearResultAtom,
  validateGoogleMapsPlusCodeAction,
  validateGoogleMapsPlusCodeResultAtom,
  validateHdbEstateAction,
  validateHdbEstateResultAtom,
  validateLandTitleTypeAction,
  validateLandTitleTypeResultAtom,
  validateLeaseYearRemainingAction,
  validateLeaseYearRemainingResultAtom,
  validateStreetAction,
  validateStreetResultAtom,
  validateTenureAction,
  validateTenureResultAtom,
  validateTitleTypeAction,
  validateTitleTypeResultAtom
} from './detailAtoms'
import {
  validateAreaAction,
  validateAreaResultAtom,
  validateCityAction,
  validateCityResultAtom,
  validateDistrictAction,
  validateDistrictResultAtom,
  validateStateAction,
  validateStateResultAtom,
  validateTownshipAction,
  validateTownshipResultAtom,
  validateTownshipTextAction,
  validateTownshipTextResultAtom
} from './levelAtoms'
import {
  validateAlternatePropertyNameAction,
  validateAlternatePropertyNameResultAtom,
  validateLocationTextAction,
  validateLocationTextResultAtom,
  validatePropertyNameAction,
  validatePropertyNameResultAtom
} from './nameAtoms'
import { validatePostalCodeAction, validatePostalCodeResultAtom } from './postalCodeAtoms'
import {
  validatePropertySubTypeAction,
  validatePropertySubTypeResultAtom,
  validatePropertyTypeAction,
  validatePropertyTypeResultAtom,
  validatePropertyUnitTypeAction,
  validatePropertyUnitTypeResultAtom
} from './typeAtoms'

const checks = [
  [validatePropertyTypeAction, validatePropertyTypeResultAtom],
  [validatePropertySubTypeAction, validatePropertySubTypeResultAtom],
  [validatePropertyUnitTypeAction, validatePropertyUnitTypeResultAtom],
  [validateStateAction, validateStateResultAtom],
  [validateTitleTypeAction, validateTitleTypeResultAtom],
  [validateLandTitleTypeAction, validateLandTitleTypeResultAtom],
  [validateCityAction, validateCityResultAtom],
  [validateDistrictAction, validateDistrictResultAtom],
  [validateHdbEstateAction, validateHdbEstateResultAtom],
  [validateAreaAction, validateAreaResultAtom],
  [validateTenureAction, validateTenureResultAtom],
  [validateLeaseYearRemainingAction, validateLeaseYearRemainingResultAtom],
  [validateStreetAction, validateStreetResultAtom],
  [validateLocationTextAction, validateLocationTextResultAtom],
  [validatePropertyNameAction, validatePropertyNameResultAtom],
  [validateAlternatePropertyNameAction, validateAlternatePropertyNameResultAtom],
  [validateCompletionYearAction, validateCompletionYearResultAtom],
  [validatePostalCodeAction, validatePostalCodeResultAtom],
  [validateTownshipAction, validateTownshipResultAtom],
  [validateTownshipTextAction, validateTownshipTextResultAtom],
  [validateGoogleMapsPlusCodeAction, validateGoogleMapsPlusCodeResultAtom]
] as const

export const [nextActionAtom, nextActionResultAtom] = bindNext(checks.map(([check]) => check))

/** Repeats all failed checks, because a change to one field can fill in or clear many others. */
export const checkErrorsAgainAtom = atom(null, (get, set) =>
  Promise.all(checks.flatMap(([check, verdict]) => (get(verdict)?.status === 'failure' ? [set(check)] : [])))
)
