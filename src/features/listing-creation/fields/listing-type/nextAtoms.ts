import { atom } from 'jotai'
import { listingAtom } from '../../flow/draftAtoms'
import { listingCreationEventTrackingAtom } from '../../flow/listingAtoms'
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

/** What the step tells of the draft when the agent comes and goes. */
export const listingTypeEventTrackingAtom = atom(get => {
  const { event, payload } = get(listingCreationEventTrackingAtom)
  const draft = get(listingAtom)
  const step = {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: draft?.listingTypeCode === 'OPT' ? 'sale' : draft?.listingTypeCode
  }
  return { event, label: 'select_listing_type', listingCreationEventPayload: payload, payload: { ...payload, ...step } }
})
