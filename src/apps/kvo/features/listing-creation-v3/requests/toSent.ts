import { COUNTRY } from '../../../base/constants/build'
import { ListingSubType, ListingType, TenancyType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getFilteredFeatures } from './listingFeatures'
import type { SentListing } from './listingRequests'

/** Stands in the place of the bedrooms when a room is let. */
export const ROOM_BEDROOMS = -1

/** The listing as the service takes it. The store keeps its own. */
export function toSent({ listing: { data }, globals: { locale } }: Lcv3Store): SentListing {
  const { typeCode, rentalType, sizes, propertyUnit } = data
  const isRoom = typeCode === ListingType.Rent && rentalType === ListingSubType.Room
  const isUntenanted = typeCode === ListingType.Sale && propertyUnit.tenancy.value === TenancyType.Untenanted
  // The fields write one text, which the service also keeps by language and by market.
  const withText = (texts: Record<string, string>, text: string | null) =>
    text === null ? texts : { ...texts, [locale]: text, [COUNTRY.toUpperCase()]: text }
  return {
    ...data,
    headlines: withText(data.headlines, data.localizedHeadline),
    descriptions: withText(data.descriptions, data.localizedDescription),
    sizes: isRoom ? { ...sizes, bedrooms: { value: ROOM_BEDROOMS } } : sizes,
    propertyUnit: {
      ...propertyUnit,
      features: getFilteredFeatures(data),
      tenancy: isUntenanted ? { ...propertyUnit.tenancy, tenantedUntilDate: null } : propertyUnit.tenancy
    }
  }
}
