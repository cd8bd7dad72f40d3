import type { ListingCard, ListingUrls } from '@core/agent-profile/ListingCard'
import type { Listing, LocalText } from '../data/types'
import type { World } from '../data/World'
import { coverUrl } from '../listings/media'
import { formatAddress, formatPrice } from '../listings/texts'

export function listingCard(world: World, listing: Listing, locale?: string): ListingCard {
  const isThai = locale === 'th'
  const text = ({ en, th }: LocalText) => (isThai && th) || en
  const project = world.projects.get(listing.projectId)
  return {
    id: String(listing.id),
    name: text(listing.title),
    fullAddress: formatAddress(world, listing, isThai),
    price: { pretty: formatPrice(listing, isThai) },
    sizes: { bedrooms: { value: listing.bedrooms }, bathrooms: { value: listing.bathrooms } },
    typeText: project ? text(project.typeName) : '',
    media: { cover: { V550: coverUrl(world, listing) ?? '' } },
    urls: urlsOf(world, listing)
  }
}

export function urlsOf({ address }: World, { id, brand }: Listing): ListingUrls {
  const site = brand === 'sbo' ? 'sembrio-web' : 'marketplace-web'
  return { listing: { mobile: `${address}/${site}/listing/${id}` } }
}
