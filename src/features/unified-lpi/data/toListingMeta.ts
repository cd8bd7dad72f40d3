import type { UnifiedListing } from '@service/bff/UnifiedListing'
import type { ListingMeta } from './records'

/** Returns the number of full days since a Unix time. 0 if the phone's clock is behind. */
const daysSince = (seconds: number) => Math.floor(Math.max(0, Date.now() / 1000 - seconds) / 86_400)

export function toListingMeta(listing: UnifiedListing, locale: string): ListingMeta {
  const { title, headlines, media, location, unitDetails, project, listingType, price, dates, urls } = listing
  const { configuration, dimensions, parkingSpots } = unitDetails ?? {}
  const firstPosted = dates?.firstPosted?.timestamp
  return {
    title:
      title?.[locale] ||
      headlines?.find(headline => headline.locale === locale)?.text ||
      Object.values(title ?? {}).find(Boolean) ||
      headlines?.find(({ text }) => text)?.text,
    imageUrl: media?.cover?.[0]?.urlTemplate?.replace('$' + '{viewType}', 'V550'),
    address: location?.address?.formatted,
    beds: configuration?.bedrooms?.value,
    baths: configuration?.bathrooms?.value,
    floorArea: dimensions?.floor?.size?.[0]?.formatted,
    propertyTypeText: project?.metaByType?.verified?.property?.type?.text,
    saleTypeText: listingType?.text,
    price: price?.formatted ?? price?.min?.toString(),
    daysOnMarket: typeof firstPosted === 'number' ? daysSince(firstPosted) : undefined,
    parkingSpots,
    extraRooms: configuration?.extrarooms?.value,
    listingUrl: urls?.listing?.desktopByLocales?.[locale] ?? urls?.listing?.mobile
  }
}
