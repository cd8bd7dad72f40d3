import type {
  ListingDetails,
  ListingMedia,
  ListingText,
  Listing as SavedListing
} from '@service/wrapper-listings/Listing'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import { areaUnits } from '../data/tables/references'
import type { Listing, LocalText, Media } from '../data/types'
import type { World } from '../data/World'
import { coverOf, mapWithPositions, rotatedUrl, rotations } from './media'
import { merge } from './merge'
import { statusOn } from './posting'
import { projectMedia } from './projectMedia'
import { estateCode } from './references'

/** Returns a listing in the format of the newest listing editor. */
export function savedListing(world: World, listing: Listing): SavedListing {
  const { media: mediaSettings, ...details } = listing.details ?? {}
  const cover = coverOf(listing)
  const toSavedMedia = (media: Media[]) =>
    mapWithPositions(media, (each, position) => savedMedia(world, each, position, each === cover))
  const mediaOfKind = (kind: Media['kind']) => toSavedMedia(listing.media.filter(each => each.kind === kind))
  const { photos, floorPlans } = projectMedia(world, world.projects.get(listing.projectId)!)
  return {
    ...merge(merge(defaultDetails(world, listing), details), currentDetails(world, listing)),
    id: listing.id,
    version: listing.version,
    statusCode: listing.status,
    postedOnBrands: Object.values(Marketplace).filter(brand => statusOn(listing, brand) !== 'DRAFT'),
    ...(cover && { cover: savedMedia(world, cover, 1, true) }),
    media: {
      listingImages: mediaOfKind('photo'),
      listingVideos: mediaOfKind('video'),
      listingFloorPlans: mediaOfKind('floorPlan'),
      listingVirtualTours: mediaOfKind('virtualTour'),
      listingSitePlans: [],
      project: toSavedMedia(photos),
      projectFloorPlans: toSavedMedia(floorPlans),
      excludedProjectPhotos: mediaSettings?.excludedProjectPhotos ?? [],
      includedProjectFloorPlans: mediaSettings?.includedProjectFloorPlans ?? []
    }
  }
}

/** Returns default values for the fields that a sample listing doesn't have. */
function defaultDetails(world: World, listing: Listing): ListingDetails {
  const agent = world.agents.get(listing.agentId)!
  const project = world.projects.get(listing.projectId)!
  const estate = world.placeOfLevel(project.placeId, 'estate')
  const contacts = [
    { type: 'name', value: agent.fullName },
    { type: 'mobile', value: agent.phone },
    { type: 'email', value: agent.email }
  ]
  return {
    lister: { type: 'agent', metaByType: { agent: { licence: agent.licence, contacts } } },
    location: {
      address: { postalCode: project.postalCode, maskLocation: false, maskUnitNumber: true },
      street: project.street,
      ...(estate && { hdbEstate: { code: estateCode(world, estate) } })
    },
    headlines: texts(listing.title, listing),
    // A studio is -1 in this format.
    ...(project.group !== 'C' && { unitDetails: { configuration: { bedrooms: -1, bathrooms: 0 } } })
  }
}

/** Returns the values that other services may have changed since the agent last saved the listing. */
function currentDetails(world: World, listing: Listing): ListingDetails {
  const project = world.projects.get(listing.projectId)!
  const size = (value: number | undefined, units: 'floorareaUnits' | 'landareaUnits') =>
    value ? { size: [{ value, unit: areaUnits[listing.country][units][0]![0] }] } : undefined
  const savedLand = listing.details?.unitDetails?.dimensions?.land
  const savedProject = listing.details?.project?.metaByType?.verified
  const locationId = String(savedProject?.id) === String(project.id) ? savedProject?.locationId : undefined
  const otherBrandTexts = listing.details?.descriptions?.filter(({ brand }) => brand !== listing.brand) ?? []
  return {
    listingType: { code: listing.type },
    project: project.isUnverified
      ? { type: 'unverified', metaByType: {} }
      : {
          type: 'verified',
          metaByType: {
            verified: {
              id: project.id,
              locationId: locationId ?? project.id * 10 + 1,
              property: { subType: project.typeCode }
            }
          }
        },
    price: { min: listing.price || undefined },
    descriptions: [...texts(listing.description, listing), ...otherBrandTexts],
    location: {
      address: {
        block: listing.block,
        floor: listing.floor === undefined ? undefined : String(listing.floor).padStart(2, '0'),
        unit: listing.unit
      }
    },
    unitDetails: {
      configuration: { bedrooms: listing.bedrooms || undefined, bathrooms: listing.bathrooms || undefined },
      dimensions: {
        floor: size(listing.floorArea, 'floorareaUnits'),
        land: savedLand?.size?.length ? undefined : size(listing.landArea, 'landareaUnits')
      },
      furnishing: listing.furnishing
    },
    referenceNote: listing.note
  }
}

const texts = (text: LocalText, { brand }: Listing): ListingText[] =>
  Object.entries(text).flatMap(([locale, value]) => (value ? [{ text: value, locale, brand }] : []))

function savedMedia(world: World, medium: Media, sortOrder: number, isCover: boolean): ListingMedia {
  const { id, kind, caption, status, url, thumbnailUrl, embedHtml, suspension } = medium
  const angle = rotations(world).get(id)
  const isVideoOrTour = kind === 'video' || kind === 'virtualTour'
  return {
    id,
    caption,
    statusCode: status,
    suspReason: suspension?.reason ?? null,
    appealSent: suspension?.appeal !== undefined,
    appealComment: suspension?.appeal ?? null,
    sortOrder,
    isCover,
    ...(isVideoOrTour
      ? { url, embedHtml, thumbnailUrl, converted: url ? [url] : [] }
      : {
          urlTemplate: rotatedUrl(world, medium, `${url}?view=\${viewType}`),
          ...(angle && { rotationAngle: angle, savedRotationAngle: angle })
        })
  }
}
