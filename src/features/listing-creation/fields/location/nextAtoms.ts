import { bindNext } from '../bindNext'
import {
  validateCompletionYearAction,
  validateGoogleMapsPlusCodeAction,
  validateHdbEstateAction,
  validateLandTitleTypeAction,
  validateLeaseYearRemainingAction,
  validateStreetAction,
  validateTenureAction,
  validateTitleTypeAction
} from './detailAtoms'
import {
  validateAreaAction,
  validateCityAction,
  validateDistrictAction,
  validateStateAction,
  validateTownshipAction,
  validateTownshipTextAction
} from './levelAtoms'
import {
  validateAlternatePropertyNameAction,
  validateLocationTextAction,
  validatePropertyNameAction
} from './nameAtoms'
import { validatePostalCodeAction } from './postalCodeAtoms'
import { validatePropertySubTypeAction, validatePropertyTypeAction, validatePropertyUnitTypeAction } from './typeAtoms'

export const [nextActionAtom, nextActionResultAtom] = bindNext([
  validatePropertyTypeAction,
  validatePropertySubTypeAction,
  validatePropertyUnitTypeAction,
  validateStateAction,
  validateTitleTypeAction,
  validateLandTitleTypeAction,
  validateCityAction,
  validateDistrictAction,
  validateHdbEstateAction,
  validateAreaAction,
  validateTenureAction,
  validateLeaseYearRemainingAction,
  validateStreetAction,
  validateLocationTextAction,
  validatePropertyNameAction,
  validateAlternatePropertyNameAction,
  validateCompletionYearAction,
  validatePostalCodeAction,
  validateTownshipAction,
  validateTownshipTextAction,
  validateGoogleMapsPlusCodeAction
])
