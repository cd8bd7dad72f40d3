import { isDeepStrictEqual } from 'node:util'
import { isCommercialOffice, isHighRise, isLandProperty, isLowRise } from '@sbo/base/codes/propertyTypeClasses'
import { referenceData } from '@sbo/base/codes/referenceData'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { Listing, Media } from '../data/types'
import type { World } from '../data/World'
import { qualityScoreOf, updateQualityScore } from '../listings/qualityScoreOf'
import { createListing, saveListing } from '../listings/saveListing'
import { type Answers, answersOf, noAnswers, type Picture, pathOf, storeAnswers } from './answers'
import { kelvaroType } from './projects'
import { type ListingInput, readAnswers } from './readAnswers'
import { Rejection, type SembrioContext } from './SchemaPart'

const { channelCodes, measurementCodes, bedroomCodes, propertyTypeCodes } = referenceData

type Name = keyof Answers

/** Returns the size fields that are required for a property type. */
export function mandatoryAreas(typeCode: number | null): ('saleableArea' | 'grossArea')[] {
  if (isLowRise(typeCode) || isLandProperty(typeCode)) return ['grossArea']
  const isBuilt = isHighRise(typeCode) || isCommercialOffice(typeCode) || typeCode === propertyTypeCodes.townhouse
  return isBuilt ? ['saleableArea'] : []
}

/** Returns the required fields that are still empty. Without them, the listing can't go online. */
function missingIn(world: World, answers: Answers): Name[] {
  const { propertyTypeCode: type, channelCode, isAuction, location, title, description } = answers
  const isHome = isHighRise(type) || isLowRise(type) || type === propertyTypeCodes.townhouse
  const needed: Name[] = [
    'channelCode',
    'propertyTypeCode',
    ...(channelCode === channelCodes.rent ? [] : ['salePrice' as const]),
    ...(channelCode === channelCodes.sale ? [] : ['rentPrice' as const]),
    ...(isAuction ? ['auctionDate' as const] : mandatoryAreas(type)),
    ...(isHome && !isAuction ? (['bedroom', 'bathroom'] as const) : []),
    ...(isHighRise(type) && !isAuction ? ['carPark' as const] : [])
  ]
  const missing = needed.filter(name => answers[name] === null)
  const place = location.placeId ? world.places.get(location.placeId) : undefined
  const lacksCity = place?.level === 'state' && world.places.find(({ parentId }) => parentId === place.id)
  if (!place || lacksCity) missing.push('location')
  if (!title.en_GB?.trim()) missing.push('title')
  if (!description.en_GB?.trim()) missing.push('description')
  return missing
}

const incomplete = (missing: Name[]) =>
  new Rejection(400, ['INCOMPLETE_LISTING'], `The listing lacks ${missing.join(', ')}`)

export function requireCompleteListing(world: World, listing: Listing) {
  const missing = missingIn(world, answersOf(world, listing))
  if (missing.length > 0) throw incomplete(missing)
}

/** Listings for which the agent has entered the floor areas that the service now requires. */
export const listingsWithCurrentAreas = new WeakSet<Listing>()

/** Creates a draft listing from the input. */
export function addAnswers(input: ListingInput, { var: { world, agent, clock } }: SembrioContext): Listing {
  const answers = readAnswers(world, noAnswers(), input)
  const listing = createListing(world, clock.date(), agent, {})
  listing.version = 2
  write(world, clock.date(), listing, noAnswers(), answers)
  return listing
}

export function updateAnswers(listing: Listing, input: ListingInput, { var: { world, clock } }: SembrioContext) {
  const current = answersOf(world, listing)
  const next = readAnswers(world, current, input)
  const before = missingIn(world, current)
  const newlyMissing = missingIn(world, next).filter(name => !before.includes(name))
  if (listing.status === 'ACT' && newlyMissing.length > 0) throw incomplete(newlyMissing)
  if (input.saleableArea !== undefined || input.grossArea !== undefined) listingsWithCurrentAreas.add(listing)
  write(world, clock.date(), listing, current, next)
}

/** Saves the changed fields in the records from which the services read them. */
function write(world: World, now: Date, listing: Listing, current: Answers, next: Answers) {
  const changed = new Set((Object.keys(next) as Name[]).filter(name => !isDeepStrictEqual(current[name], next[name])))
  const payload = payloadOf(next, changed)
  if (Object.keys(payload).length > 0) saveListing(world, now, listing, payload)
  const { latitude, longitude } = next.location
  if (changed.has('location') && latitude !== null && longitude !== null)
    Object.assign(listing, { latitude, longitude })
  for (const [name, kind] of [['images', 'photo'] as const, ['floorPlans', 'floorPlan'] as const]) {
    if (changed.has(name))
      replaceMedia(
        listing,
        kind,
        next[name].map(each => toMedium(world, listing, kind, each))
      )
  }
  if (changed.has('videos'))
    replaceMedia(
      listing,
      'video',
      next.videos.map(each => toVideo(world, each))
    )
  storeAnswers(world, listing, next)
}

function payloadOf(next: Answers, changed: Set<Name>): ListingPayload {
  const has = (...names: Name[]) => names.some(name => changed.has(name))
  const { location, propertyTypeCode, bedroom, bathroom, saleableArea, grossArea } = next
  const isRent = next.channelCode === channelCodes.rent
  const type = { subType: kelvaroType(propertyTypeCode) }
  const size = (value: number | null, unit: string) => (value ? { size: [{ value, unit }] } : null)
  const landUnit = next.grossAreaMeasurementCode === measurementCodes.acres ? 'acre' : 'sqft'
  const details = {
    ...(has('bedroom', 'bathroom') && {
      configuration: {
        bedrooms: bedroom === bedroomCodes.studio ? -1 : bedroom,
        bathrooms: bathroom === -10 ? 10 : bathroom
      }
    }),
    ...(has('saleableArea', 'grossArea', 'grossAreaMeasurementCode') && {
      dimensions: {
        ...(has('saleableArea') && { floor: size(saleableArea, 'sqft') }),
        ...(has('grossArea', 'grossAreaMeasurementCode') && { land: size(grossArea, landUnit) })
      }
    }),
    ...(has('conditionCodes') && { furnishing: [null, 'UNFUR', 'PART', 'FULL'][next.conditionCodes[0] ?? 0] })
  }
  const { projectId, placeId, lot, township, address, postalCode, block, unit, floor } = location
  const known = projectId ? { verified: { id: projectId } } : undefined
  const building = {
    name: lot ?? address ?? township ?? '',
    property: type,
    locationLevels: { level700Id: placeId },
    ...(location.latitude !== null &&
      location.longitude !== null && { locationPoint: { lat: location.latitude, lon: location.longitude } })
  }
  return {
    ...(has('channelCode', 'salePrice', 'rentPrice') && {
      listingType: { code: isRent ? 'RENT' : 'SALE' },
      price: { min: (isRent ? next.rentPrice : next.salePrice)?.fixed ?? null }
    }),
    ...(has('location') && { location: { street: address, address: { postalCode, block, unit, floor } } }),
    ...((has('location') || (has('propertyTypeCode') && !known)) && {
      project: known
        ? { type: 'verified' as const, metaByType: known }
        : { type: 'unverified' as const, metaByType: { unverified: building } }
    }),
    ...(Object.keys(details).length > 0 && { unitDetails: details }),
    ...(has('description') && {
      descriptions: [{ brand: 'sbo' as const, locale: 'en', text: next.description.en_GB ?? '' }]
    })
  }
}

function replaceMedia(listing: Listing, kind: Media['kind'], media: Media[]) {
  const score = qualityScoreOf(listing)
  listing.media = [...listing.media.filter(each => each.kind !== kind), ...media]
  updateQualityScore(listing, score)
}

function toMedium(world: World, listing: Listing, kind: Media['kind'], { path, id, caption }: Picture): Media {
  const known = listing.media.find(each => each.kind === kind && pathOf(each.url) === path)
  const text = caption.en_GB ?? ''
  if (known) return { ...known, caption: text }
  const url = world.address + path
  return { id, kind, caption: text, status: 'ACT', url, thumbnailUrl: url }
}

const toVideo = (world: World, { id, url }: Answers['videos'][number]): Media => ({
  ...{ id: Number(id), kind: 'video', caption: '', status: 'ACT', url: '', embedHtml: url },
  thumbnailUrl: world.picture('room', id)
})

/** Copies everything that the agent has entered to another listing. Later changes to one don't affect the other. */
export function copyAnswers(world: World, from: Listing, to: Listing) {
  const project = world.projects.get(from.projectId)
  if (project?.isUnverified) to.projectId = world.projects.add({ ...project, id: world.projects.nextId() }).id
  storeAnswers(world, to, structuredClone(answersOf(world, from)))
}
