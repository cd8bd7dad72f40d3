import { ListingSubType } from '../../../base/constants/listingCodes'
import { isCommercialType, typeGroupOf } from '../rules/groups'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { DeepPartial, ListingData } from '../store/ListingData'
import { updateFeatures } from './listingFeatures'
import type { ListingResponse } from './listingRequests'
import { ROOM_BEDROOMS } from './toApiListing'

/** Converts a listing from the service's format to the form's. */
export function toFormListing(response: ListingResponse, store: Lcv3Store): DeepPartial<ListingData> {
  const { sizes, property, propertyUnit } = response
  const bedrooms = sizes?.bedrooms?.value ?? null
  const isRoom = bedrooms === ROOM_BEDROOMS
  // A listing with a number of bedrooms is a whole home, even if its rental type is still "room".
  const isHome = response.rentalType === ListingSubType.Room && !isRoom && bedrooms !== null
  const listing = isRoom
    ? { ...response, rentalType: ListingSubType.Room, sizes: { ...sizes, bedrooms: { value: null } } }
    : { ...response, ...(isHome && { rentalType: ListingSubType.Unit }) }
  return {
    ...listing,
    // Some services leave out `isCommercial` for homes.
    ...(property?.typeCode && { isCommercial: response.isCommercial ?? isCommercialType(store, property.typeCode) }),
    ...(property && {
      property: { ...property, typeGroup: typeGroupOf(store, property.typeCode) ?? property.typeGroup }
    }),
    location: {
      ...response.location,
      id: addressIn(response, store),
      // The form clears the district of an HDB flat entered by hand, because the service derives it from the estate. Don't
      // load it, or each save would find a change.
      ...(property?.typeCode === 'HDB' && !property.id && { districtCode: null })
    },
    propertyUnit: { ...propertyUnit, features: updateFeatures(listing, store) }
  }
}

/** Returns the ID of the listing's address. If the response lacks the ID, finds it by the postal code. */
export function addressIn(
  { property, location }: Pick<ListingResponse, 'property' | 'location'>,
  { app, listing }: Lcv3Store
): number | null | undefined {
  if (location?.id || !app.projectDetail || app.projectDetail.property_id !== property?.id) return location?.id
  const near = app.projectDetail.addresses.filter(({ postal_code }) => String(postal_code) === location?.postalCode)
  const own = near.find(({ street_no }) => street_no === location?.streetNumber) ?? near[0]
  return Number(own?.external_id) || listing.data.location.id
}
