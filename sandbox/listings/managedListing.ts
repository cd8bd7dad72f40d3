import type { Sent } from '@core/network/parseAnswer'
import type { ListingProduct, ManagedListing } from '@service/bff/ManagedListing'
import type { Listing, LocalText } from '../data/types'
import type { World } from '../data/World'
import { chargesOf } from './charges'

const seconds = (time: string | undefined) => (time ? { unix: Math.floor(Date.parse(time) / 1000) } : undefined)

/** A listing as the agent's own lists show it, in the agent's language. */
export function managedListing(world: World, now: Date, listing: Listing, locale: string): Sent<ManagedListing> {
  const isThai = locale === 'th'
  const text = ({ en, th }: LocalText) => (isThai && th) || en
  const project = world.projects.get(listing.projectId)!
  const district = world.placeOfLevel(listing.placeId, 'district') ?? world.placeOfLevel(listing.placeId, 'city')
  const isRoom = listing.details?.unitDetails?.rentalType === 'ROOM'
  const products = listing.products.map(
    ({ code, starts, ends }): ListingProduct => ({
      productType: code,
      isActive: Date.parse(ends) > now.getTime(),
      startDate: starts,
      endDate: ends
    })
  )
  return {
    id: listing.id,
    version: listing.version,
    statusCode: listing.status,
    title: text(listing.title),
    listingTypeCode: listing.type,
    typeCode: listing.type,
    isCommercial: project.group === 'C',
    property: {
      id: project.isUnverified ? null : project.id,
      typeCode: project.typeCode,
      typeGroup: project.group,
      typeText: text(project.typeName)
    },
    location: { districtText: district ? text(district.name) : '' },
    sizes: {
      bedrooms: {
        value: isRoom ? -1 : listing.bedrooms,
        text: project.group === 'C' ? '' : text(bedroomText(listing.bedrooms))
      }
    },
    products,
    latestProducts: products,
    charges: chargesOf(listing),
    qualityScore: listing.qualityScore,
    dates: {
      firstPosted: seconds(listing.firstPosted),
      lastPosted: seconds(listing.lastPosted),
      expiry: seconds(listing.expires)
    },
    notes: listing.note
  }
}

function bedroomText(count: number): LocalText {
  if (count === 0) return { en: 'Studio', th: 'สตูดิโอ' }
  return { en: count === 1 ? '1 Bedroom' : `${count} Bedrooms`, th: `${count} ห้องนอน` }
}
