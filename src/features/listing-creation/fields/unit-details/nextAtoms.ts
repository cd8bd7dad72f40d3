/*
 * Collects the validate actions of the unit-details fields into one list and gives them to
 * bindNext, which returns an action atom and a result atom for the whole step. The actions come
 * from the sibling atom files, where each is bound to the rule that checks its field.
 */
import { bindNext } from '../bindNext'
import {
  validateFloorLoadingCategoryAction,
  validateHighCeilingAction,
  validatePropertyUseAction,
  validateRampAction
} from './buildingAtoms'
import { validateConditionAction, validateFurnishingAction } from './fittingAtoms'
import {
  validateBathroomAction,
  validateBedroomAction,
  validateHdbTypeAction,
  validateRoomSizeAction,
  validateRoomTypeAction
} from './roomAtoms'
import { validateQuotaEthnicAction, validateQuotaSprAction, validateSellerResidencyAction } from './sellerAtoms'
import {
  validateFloorSizeAction,
  validateFloorSizeDimensionAction,
  validateLandAreaAction,
  validateLandAreaDimensionAction
} from './sizeAtoms'
import { validateMaxTenantAction, validateTenantGenderAction } from './tenancyAtoms'

/**
 * A newly validated field has to be added to this list too, or its rule takes no part in the step.
 * Fields without a validate action, such as extra rooms, don't appear.
 */
export const [nextActionAtom, nextActionResultAtom] = bindNext([
  validateBedroomAction,
  validateBathroomAction,
  validateRoomTypeAction,
  validateRoomSizeAction,
  validateHdbTypeAction,
  validateFloorSizeAction,
  validateFloorSizeDimensionAction,
  validateLandAreaAction,
  validateLandAreaDimensionAction,
  validateSellerResidencyAction,
  validateQuotaSprAction,
  validateQuotaEthnicAction,
  validateMaxTenantAction,
  validateTenantGenderAction,
  validateFurnishingAction,
  validateRampAction,
  validateHighCeilingAction,
  validateFloorLoadingCategoryAction,
  validatePropertyUseAction,
  validateConditionAction
])
