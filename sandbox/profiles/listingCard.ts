import type { ListingCard, ListingUrls } from '@core/agent-profile/ListingCard'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { coverOf } from '../listings/media'
import { formatAddress, formatPrice } from '../listings/texts'

export function listingCard(world: World, listing: Listing): ListingCard {
  return {
    id: String(listing.id),
    name: listing.title.en,
    fullAddress: formatAddress(world, listing),
    price: { pretty: formatPrice(listing) },
    sizes: { bedrooms: { value: listing.bedrooms }, bathrooms: { value: listing.bathrooms } },
    typeText: world.projects.get(listing.projectId)?.typeName.en ?? '',
    media: { cover: { V550: coverOf(listing)?.thumbnailUrl ?? '' } },
    urls: urlsOf(world, listing)
  }
}

/** Where buyers see the listing. */
export function urlsOf({ address }: World, { id, brand }: Listing): ListingUrls {
  const site = brand === 'sbo' ? 'sembrio-web' : 'marketplace-web'
  return { listing: { mobile: `${address}/${site}/listing/${id}` } }
}
