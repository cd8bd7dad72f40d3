import { ListingSubType, ListingType, TenancyType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData, Moment, Partly } from '../store/ListingData'
import { updateFeatures } from './listingFeatures'
import type { ListingAnswer } from './listingRequests'
import { ROOM_BEDROOMS } from './toSent'

/** The listing as the fields show it. */
export function toShown(answer: ListingAnswer, store: Lcv3Store): Partly<ListingData> {
  const { sizes, propertyUnit } = answer
  const isRoom = sizes?.bedrooms?.value === ROOM_BEDROOMS
  const listing = isRoom
    ? { ...answer, rentalType: ListingSubType.Room, sizes: { ...sizes, bedrooms: { value: null } } }
    : answer
  const { value, tenantedUntilDate } = propertyUnit?.tenancy ?? {}
  const needsDate = answer.typeCode === ListingType.Sale && value === TenancyType.Untenanted && !tenantedUntilDate
  return {
    ...listing,
    propertyUnit: {
      ...propertyUnit,
      features: updateFeatures(listing, store),
      ...(needsDate && { tenancy: { value, tenantedUntilDate: now() } })
    }
  }
}

function now(): Moment {
  const date = new Date()
  return { date: date.toDateString(), unix: Math.floor(date.getTime() / 1000) }
}
