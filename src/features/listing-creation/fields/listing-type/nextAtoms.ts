import { createStepTracking, trackedListingTypeAtom } from '../../flow/stepTracking'
import { bindNext } from '../bindNext'
import { checkListerAction } from './listerAtoms'
import {
  validateAuctionDateAction,
  validateAvailableDateAction,
  validateCategoryTypeAction,
  validateListingTypeAction,
  validateRentalTypeAction
} from './typeAtoms'

export const [nextActionAtom, nextActionResultAtom] = bindNext([
  validateCategoryTypeAction,
  validateListingTypeAction,
  validateAuctionDateAction,
  validateRentalTypeAction,
  validateAvailableDateAction,
  checkListerAction
])

export const listingTypeEventTrackingAtom = createStepTracking('select_listing_type', get =>
  get(trackedListingTypeAtom)
)
