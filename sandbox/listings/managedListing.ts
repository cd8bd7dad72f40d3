import type { ListingProduct, ManagedListing } from '@service/bff/ManagedListing'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { chargesOf } from './charges'

const seconds = (time: string | undefined) => (time ? { unix: Math.floor(Date.parse(time) / 1000) } : undefined)

/** A listing as the agent's own lists show it. */
export function managedListing(world: World, now: Date, listing: Listing): ManagedListing {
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
    title: listing.title.en,
    listingTypeCode: listing.type,
    typeCode: listing.type,
    isCommercial: project.group === 'C',
    property: {
      id: project.isUnverified ? null : project.id,
      typeCode: project.typeCode,
      typeGroup: project.group,
      typeText: project.typeName.en
    },
    location: { districtText: district?.name.en ?? '' },
    sizes: {
      bedrooms: {
        value: isRoom ? -1 : listing.bedrooms,
        text: `${listing.bedrooms} ${listing.bedrooms === 1 ? 'Bedroom' : 'Bedrooms'}`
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
