import { listingTypeEventTrackingAtom } from '../../fields/listing-type/nextAtoms'
import { StepScreen } from '../frame/StepScreen'
import { Auction } from './Auction'
import { Availability } from './Availability'
import { CategoryType } from './CategoryType'
import { Cobroke } from './Cobroke'
import { ContactInformation } from './ContactInformation'
import { LeaseTerm } from './LeaseTerm'
import { ListingTypeGroup } from './ListingTypeGroup'
import { ReferenceNumber } from './ReferenceNumber'
import { RentalType } from './RentalType'

export const VIEWS = {
  CategoryType,
  ListingType: ListingTypeGroup,
  Auction,
  RentalType,
  Availability,
  LeaseTerm,
  Cobroke,
  ReferenceNumber,
  ContactInformation
}

/** The first step, about the kind of listing and its terms. */
export const ListingType = () => (
  <StepScreen screen="ListingType" trackingAtom={listingTypeEventTrackingAtom} views={VIEWS} viewsInView={7} />
)
