import { type DeepPartial, initialListing, type ListingData } from '@kvo/features/listing-creation-v3/store/ListingData'
import type { ListingRecord } from '@kvo/features/listing-editor/record/ListingRecord'
import { isRecord } from '@platform/network/isRecord'
import { createPerWorld } from '../createPerWorld'
import { singaporeReferences } from '../data/tables/references'
import type { Agent, Listing, Media } from '../data/types'
import type { World } from '../data/World'
import { mediaRecord, valueAt } from './editorMembers'
import { createFromRecord, editorRecord, saveRecord, setValueAt } from './editorRecord'
import { coverOf, mapWithPositions, rotatedUrl, rotations } from './media'
import { merge } from './merge'
import { estateByCode } from './references'

/** A listing in the format of Singapore's newer listing flow, which sends features as codes. */
export type FlowRecord = DeepPartial<Omit<ListingData, 'propertyUnit'>> & {
  propertyUnit?: DeepPartial<Omit<ListingData['propertyUnit'], 'features'>> & { features?: string[] }
}

/**
 * The last record that Singapore's newer listing flow sent for each listing. Some of its fields aren't stored anywhere
 * else.
 */
const sentRecords = createPerWorld(() => new Map<number, FlowRecord>())

/** Field paths that Singapore's newer listing flow and the older listing editor have in common. */
const shared = [
  'isCommercial',
  'leaseTermCode',
  'agent.alternativeAgent',
  'agent.alternativeCeaRegistrationNo',
  'agent.alternativeEmail',
  'localizedHeadline',
  'localizedDescription',
  'dates.available',
  'price.value',
  'sizes.bedrooms.value',
  'sizes.bathrooms.value',
  'sizes.floorArea',
  'sizes.landArea',
  ...Object.keys(initialListing.location)
    .filter(name => !['id', 'districtText', 'areaCode'].includes(name))
    .map(name => `location.${name}`),
  'location.maskUnitNumber',
  ...['id', 'temporaryId', 'name', 'typeCode', 'typeGroup', 'tenureCode'].map(name => `property.${name}`),
  ...[
    'hdbTypeCode',
    'diversityFriendly',
    'furnishingCode',
    'maintenanceFee',
    'floorLevelCode',
    'floorLoading',
    'liftCargo',
    'liftPassenger',
    'liftCapacity',
    'electricityPhase',
    'electricitySupply',
    'parkingSpaces',
    'parkingFees',
    'roomType',
    'maxTenants',
    'tenantGender',
    'ownerStays',
    'cookingType',
    'petFriendly',
    'visitorsAllowed',
    'wifiIncluded',
    'utilitiesIncluded',
    'sellerResidency',
    'quotaSpr',
    'quotaEthnic',
    'ramp',
    'isHighCeiling',
    'ceilingHeight',
    'floorLoadingCategory'
  ].map(name => `propertyUnit.${name}`)
]

/** Path of each field in the newer listing flow and the older listing editor. Only the price type's paths differ. */
const paths = [...shared.map(path => [path, path] as const), ['price.type', 'price.type.code'] as const]

/** Returns a listing in the format of Singapore's newer listing flow, which always sends back all fields. */
export function flowRecord(world: World, now: Date, listing: Listing): FlowRecord {
  const editor = editorRecord(world, now, listing, 'en')
  const sent = sentRecords(world).get(listing.id)
  const record = structuredClone(sent ?? {}) as FlowRecord
  for (const [path, editorPath] of paths) setValueAt(record, path, valueAt(editor, editorPath) ?? undefined)

  const { property, propertyUnit, media } = editor
  const project = world.projects.get(listing.projectId)!
  const district = world.placeOfLevel(listing.placeId, 'district')
  const uses = (propertyUnit?.propertyUses as { code: string }[] | undefined) ?? []
  const isRoom = editor.typeCode === 'ROOM'
  const kindOf = (kind: Media['kind']) => listing.media.filter(each => each.kind === kind)
  return merge(record, {
    id: listing.id,
    statusCode: listing.status,
    typeCode: isRoom ? 'RENT' : editor.typeCode,
    rentalType: isRoom ? 'ROOM' : sent?.rentalType === 'SHARED' ? 'SHARED' : 'UNIT',
    headlines: textsOf(editor.localizedHeadline),
    descriptions: textsOf(editor.localizedDescription),
    dates: { expiry: valueAt(editor, 'dates.expiry') ?? null },
    location: { districtText: district?.name.en },
    property: {
      topYear: project.completionYear || property?.topYear,
      floors: project.floors || null,
      totalUnits: project.totalUnits || null
    },
    propertyUnit: {
      features: ((propertyUnit?.features as { code: string }[] | undefined) ?? []).map(({ code }) => code),
      propertyUses: uses.map(({ code }) => ({ code, description: useNames.get(code) ?? code }))
    },
    media: {
      listing: mapWithPositions(kindOf('photo'), mediumOf(world, listing)),
      listingVideos: mapWithPositions(kindOf('video'), mediumOf(world, listing)),
      listingVirtualTours: mapWithPositions(kindOf('virtualTour'), mediumOf(world, listing)),
      listingFloorplans: mapWithPositions(kindOf('floorPlan'), mediumOf(world, listing)),
      propertyFloorplans: media?.propertyFloorplans ?? [],
      property: media?.property ?? [],
      excluded: media?.excluded ?? []
    }
  })
}

const textsOf = (text: unknown) => (typeof text === 'string' && text ? { en: text, SG: text } : {})

const useNames = new Map(singaporeReferences.propertyUses!.map(([code, name]) => [code, name]))

const suspensions: Record<string, string> = {
  media_suspension_phone: 'This photo shows a phone number.',
  media_suspension_watermark: 'This photo has a watermark.'
}

const mediumOf = (world: World, listing: Listing) => (medium: Media, position: number) => {
  const record = mediaRecord(medium, position)
  const angle = rotations(world).get(medium.id)
  const rotated = (address = '') => rotatedUrl(world, medium, address)
  const { suspension } = medium
  return {
    ...record,
    isCover: coverOf(listing) === medium,
    appealComment: suspension?.appeal ?? null,
    ...(suspension && { suspReason: suspensions[suspension.reason] ?? 'This photo breaks our rules.' }),
    ...(record.V550 && { V150: rotated(record.V150), V550: rotated(record.V550) }),
    ...(angle && { rotationAngle: angle })
  }
}

/**
 * Returns the code of the price type. The app sends the price type in the format that it received: a string or an
 * object.
 */
export function priceTypeOf({ price }: FlowRecord): string | null | undefined {
  const type = price?.type as string | { code: string } | null | undefined
  return isRecord(type) ? type.code : type
}

function toEditorRecord(world: World, before: ListingRecord, sent: FlowRecord): ListingRecord {
  const record = structuredClone(before)
  for (const [path, editorPath] of paths) setValueAt(record, editorPath, valueAt(sent, path) ?? undefined)
  const { typeCode, rentalType, location, propertyUnit, media } = sent
  const isRoom = typeCode === 'RENT' && rentalType === 'ROOM'
  setValueAt(record, 'typeCode', isRoom ? 'ROOM' : (typeCode ?? undefined))
  setValueAt(record, 'price.type.code', priceTypeOf(sent) ?? undefined)
  setValueAt(record, 'property.topYear', sent.property?.topYear ?? undefined)
  const lists = { features: propertyUnit?.features?.map(code => ({ code })), propertyUses: propertyUnit?.propertyUses }
  for (const [name, codes] of Object.entries(lists)) {
    // Only save an empty list if it removes existing items.
    if (codes?.length || valueAt(before, `propertyUnit.${name}`)) setValueAt(record, `propertyUnit.${name}`, codes)
  }
  if (media?.propertyFloorplans) setValueAt(record, 'media.propertyFloorplans', media.propertyFloorplans)
  if (media?.excluded) setValueAt(record, 'media.excluded', media.excluded)
  // For an HDB flat, derive the district from its estate.
  const estate = location?.hdbEstateCode && !location.districtCode && estateByCode(world, location.hdbEstateCode)
  if (estate) setValueAt(record, 'location.districtCode', estate.parentId)
  return record
}

export function saveFlowRecord(world: World, now: Date, listing: Listing, sent: FlowRecord): void {
  saveRecord(world, now, listing, toEditorRecord(world, editorRecord(world, now, listing, 'en'), sent))
  sentRecords(world).set(listing.id, sent)
}

export function createFromFlow(world: World, now: Date, agent: Agent, sent: FlowRecord): Listing {
  const listing = createFromRecord(world, now, agent, toEditorRecord(world, {}, sent), 3)
  sentRecords(world).set(listing.id, sent)
  return listing
}

/** Returns the reasons why the listing can't be saved, by field. Drafts can be incomplete. */
export function flowRecordErrors(world: World, { typeCode, property, price }: FlowRecord): Record<string, string[]> {
  const amount = price?.value
  return {
    ...(typeCode && !['SALE', 'RENT'].includes(typeCode) && { typeCode: ['There is no such type of listing'] }),
    ...(property?.id && !world.projects.get(property.id) && { property: ['There is no such property'] }),
    ...(amount && !(Number.isInteger(amount) && amount > 0) && { price: ['The price must be a whole number'] })
  }
}
