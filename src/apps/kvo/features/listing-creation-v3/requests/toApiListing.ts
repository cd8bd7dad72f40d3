import { isLooselyEqual } from '@core/network/mergeChanges'
import { COUNTRY } from '../../../base/constants/build'
import { ListingSubType, ListingType, TenancyType } from '../../../base/constants/listingCodes'
import { emailsOf } from '../rules/emailsOf'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getFilteredFeatures } from './listingFeatures'
import type { ApiListing } from './listingRequests'

/** Stored as the number of bedrooms to mark a room for rent. */
export const ROOM_BEDROOMS = -1

/** Converts the listing from the form's format to the service's. */
export function toApiListing({ app, listing: { data, fetchedData }, globals: { locale } }: Lcv3Store): ApiListing {
  const { typeCode, rentalType, sizes, propertyUnit } = data
  const isRoom = typeCode === ListingType.Rent && rentalType === ListingSubType.Room
  const isUntenanted = typeCode === ListingType.Sale && propertyUnit.tenancy.value === TenancyType.Untenanted
  // The form has one field for this text, but the service also stores the text by language and by market.
  const withText = (name: 'headlines' | 'descriptions', localized: 'localizedHeadline' | 'localizedDescription') => {
    const text = data[localized]
    const { [locale]: _, [COUNTRY.toUpperCase()]: __, ...others } = data[name]
    if (text !== null) return { ...others, [locale]: text, [COUNTRY.toUpperCase()]: text }
    const isUnchanged = fetchedData?.[localized] === null && fetchedData[name] === data[name]
    return isUnchanged ? data[name] : others
  }
  // Whether the listing had a unit number when it was loaded, and whether it has one now. "12-" is only a floor.
  const [hadUnit, hasUnit] = [fetchedData, data].map(listing => /-./.test(listing?.location.unit ?? ''))
  const wasMasked = fetchedData?.location.maskUnitNumber
  const isShown = hadUnit && wasMasked === false && isLooselyEqual(fetchedData?.property.id, data.property.id)
  // The project may be missing, for example if it no longer exists.
  const buildings = [{ id: app.projectDetail?.property_id, name: app.projectDetail?.name }, fetchedData?.property]
  const building = buildings.find(each => each?.id && each.id === data.property.id)
  return {
    ...data,
    headlines: withText('headlines', 'localizedHeadline'),
    descriptions: withText('descriptions', 'localizedDescription'),
    // Agents enter the unit number to get a price estimate, so hide it from buyers, unless it was made visible in
    // another listing editor.
    location: { ...data.location, maskUnitNumber: (hasUnit && !isShown) || wasMasked },
    // While the agent is typing in the search, the form has no name for the building.
    property: { ...data.property, name: data.property.name ?? building?.name ?? null },
    agent: { ...data.agent, alternativeEmail: emailsOf(data.agent.alternativeEmail ?? '').join(',') || null },
    sizes: isRoom ? { ...sizes, bedrooms: { value: ROOM_BEDROOMS } } : sizes,
    propertyUnit: {
      ...propertyUnit,
      // A unit has the same tenure as its property.
      tenureCode: data.property.tenureCode,
      features: getFilteredFeatures(data),
      tenancy: isUntenanted ? { ...propertyUnit.tenancy, tenantedUntilDate: null } : propertyUnit.tenancy
    }
  }
}
