import { nextActionAtom, nextActionResultAtom } from '../../fields/listing-type/nextAtoms'
import type { Step } from '../../flow/steps'
import { ListingType } from './ListingType'

export const listingTypeStep: Step = {
  screen: 'ListingType',
  title: 'listing_type',
  component: ListingType,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
