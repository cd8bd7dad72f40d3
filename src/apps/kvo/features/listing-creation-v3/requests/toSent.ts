import { isAlike } from '@core/network/carryOver'
import { COUNTRY } from '../../../base/constants/build'
import { ListingSubType, ListingType, TenancyType } from '../../../base/constants/listingCodes'
import { emailsOf } from '../rules/emailsOf'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getFilteredFeatures } from './listingFeatures'
import type { SentListing } from './listingRequests'

/** Stands in the place of the bedrooms when a room is let. */
export const ROOM_BEDROOMS = -1

/** The listing as the service takes it. The store keeps its own. */
export function toSent({ listing: { data, fetchedData }, globals: { locale } }: Lcv3Store): SentListing {
  const { typeCode, rentalType, sizes, propertyUnit } = data
  const isRoom = typeCode === ListingType.Rent && rentalType === ListingSubType.Room
  const isUntenanted = typeCode === ListingType.Sale && propertyUnit.tenancy.value === TenancyType.Untenanted
  // The fields write one text, which the service also keeps by language and by market.
  const withText = (name: 'headlines' | 'descriptions', localized: 'localizedHeadline' | 'localizedDescription') => {
    const text = data[localized]
    const { [locale]: _, [COUNTRY.toUpperCase()]: __, ...others } = data[name]
    if (text !== null) return { ...others, [locale]: text, [COUNTRY.toUpperCase()]: text }
    const isAsRead = fetchedData?.[localized] === null && fetchedData[name] === data[name]
    return isAsRead ? data[name] : others
  }
  // "12-" is a floor alone.
  const [hadUnit, hasUnit] = [fetchedData, data].map(listing => /-./.test(listing?.location.unit ?? ''))
  const wasMasked = fetchedData?.location.maskUnitNumber
  const isShown = hadUnit && wasMasked === false && isAlike(fetchedData?.property.id, data.property.id)
  return {
    ...data,
    headlines: withText('headlines', 'localizedHeadline'),
    descriptions: withText('descriptions', 'localizedDescription'),
    // Agents are asked for the unit to value the home, not to show it. Other editors may have shown it.
    location: { ...data.location, maskUnitNumber: (hasUnit && !isShown) || wasMasked },
    agent: { ...data.agent, alternativeEmail: emailsOf(data.agent.alternativeEmail ?? '').join(',') || null },
    sizes: isRoom ? { ...sizes, bedrooms: { value: ROOM_BEDROOMS } } : sizes,
    propertyUnit: {
      ...propertyUnit,
      // A unit is held as its property is.
      tenureCode: data.property.tenureCode,
      features: getFilteredFeatures(data),
      tenancy: isUntenanted ? { ...propertyUnit.tenancy, tenantedUntilDate: null } : propertyUnit.tenancy
    }
  }
}
