import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing, Media, Project } from '../data/types'
import type { World } from '../data/World'
import { facilitiesOf, propertyTypeOf, streetOf } from './projects'
import { lists } from './references'

const { bedroomCodes, measurementCodes } = referenceData
const day = 86_400_000

export interface Texts {
  en_GB?: string | null
  ms_MY?: string | null
}
export interface Picture {
  id: number
  /** Path of the image in the image service. */
  path: string
  width: number
  height: number
  caption: Texts
}
interface Amount {
  fixed: number
}
interface Dimension {
  width?: number | null
  length?: number | null
}

/** Location of the home: a place and building from the search, or what the agent has entered by hand. */
export interface HomeLocation {
  placeId: string | null
  projectId: number | null
  township: string | null
  lot: string | null
  address: string | null
  postalCode: string | null
  block: string | null
  unit: string | null
  floor: string | null
  latitude: number | null
  longitude: number | null
  hideUnitFloor: boolean
}

export interface Extension {
  isCoAgency: boolean | null
  isLiveTourAvailable: boolean | null
  isBumiLot: boolean | null
  availableDate: string | null
  unexpiredLeaseYear: number | null
  titleTypeCode: number | null
  landTitleTypeCode: number | null
  occupancyCode: number | null
  saleableAreaDimension: Dimension | null
  grossAreaDimension: Dimension | null
}

/** What an agent has entered in Sembrio's own listing editors, by the field names that the app sends. */
export interface Answers {
  channelCode: number | null
  propertyTypeCode: number | null
  propertyGroupTypeCode: number | null
  propertyCategoryTypeCode: number | null
  storeyCode: number | null
  isAuction: boolean | null
  auctionDate: string | null
  listingRefNo: string | null
  location: HomeLocation
  salePrice: Amount | null
  rentPrice: Amount | null
  maintenanceFee: Amount | null
  saleableArea: number | null
  grossArea: number | null
  grossAreaMeasurementCode: number | null
  bedroom: number | null
  bathroom: number | null
  storeRoom: number | null
  carPark: number | null
  unitTypeCode: number | null
  directionCode: number | null
  tenureCode: number | null
  conditionCodes: number[]
  unitFeatureCodes: number[]
  buildingFacilityCodes: number[]
  extension: Extension
  title: Texts
  description: Texts
  images: Picture[]
  floorPlans: Picture[]
  photo360s: Picture[]
  videos: { id: string; url: string }[]
}

type Name = keyof Answers

/** Seed for sample values. Copies of a listing have the same seed. */
export const seedOf = ({ price, floorArea }: Listing) => Math.round(price / 100 + floorArea)
const pick = (list: readonly { code: number }[], seed: number) => list[seed % list.length]!.code

export function pathOf(address: string): string {
  const { pathname, search } = new URL(address)
  return pathname + search
}
const picturesOf = ({ media }: Listing, kind: Media['kind']): Picture[] =>
  media
    .filter(each => each.kind === kind)
    .map(({ id, url, caption }) => ({
      ...{ id, path: pathOf(url), width: 1200, height: 900 },
      caption: { en_GB: caption, ms_MY: caption }
    }))

function locationOf(listing: Listing, project?: Project): HomeLocation {
  const { placeId, latitude, longitude, block, unit, floor } = listing
  const isKnown = project && !project.isUnverified
  return {
    placeId: placeId || null,
    projectId: isKnown ? project.id : null,
    township: null,
    lot: (!isKnown && project?.name.en) || null,
    address: (project && streetOf(project)) || null,
    postalCode: project?.postalCode || null,
    // For most homes, the block is the same as the street number, which is already part of the address.
    block: (block !== project?.streetNumber && block) || null,
    unit: unit ?? null,
    floor: floor === undefined ? null : String(floor),
    latitude,
    longitude,
    hideUnitFloor: false
  }
}

/** Default values for listings that were never saved in Sembrio's listing editors, such as sample listings. */
const defaultValues: { [N in Name]: (listing: Listing, project: Project | undefined, world: World) => Answers[N] } = {
  channelCode: ({ type }) => (type === 'SALE' ? 1 : 2),
  propertyTypeCode: (_, project) => propertyTypeOf(project)?.code ?? null,
  propertyGroupTypeCode: (_, project) => propertyTypeOf(project)?.parent?.code ?? null,
  propertyCategoryTypeCode: (_, project) => (project?.group === 'C' ? 2 : 1),
  storeyCode: (listing, project) => (project?.group === 'L' ? pick(lists.storeys, seedOf(listing)) : null),
  isAuction: listing => listing.type === 'SALE' && seedOf(listing) % 11 === 4,
  auctionDate: (listing, project, world) =>
    defaultValues.isAuction(listing, project, world) ? new Date(world.started + 21 * day).toISOString() : null,
  listingRefNo: listing => (seedOf(listing) % 4 === 0 ? `REF-${seedOf(listing)}` : null),
  location: locationOf,
  salePrice: ({ type, price }) => (type === 'SALE' && price ? { fixed: price } : null),
  rentPrice: ({ type, price }) => (type === 'RENT' && price ? { fixed: price } : null),
  maintenanceFee: (_, project) => (project?.group === 'N' ? { fixed: 280 } : null),
  saleableArea: ({ floorArea }) => floorArea || null,
  grossArea: ({ landArea, floorArea }) => (landArea ?? floorArea) || null,
  grossAreaMeasurementCode: () => measurementCodes.squarefeet,
  bedroom: ({ bedrooms }, project) => bedrooms || (project?.group === 'C' ? null : bedroomCodes.studio),
  // In Sembrio's listing editors, -10 stands for ten or more bathrooms.
  bathroom: ({ bathrooms }) => (bathrooms > 9 ? -10 : bathrooms),
  storeRoom: listing => seedOf(listing) % 3,
  carPark: listing => 1 + (seedOf(listing) % 2),
  unitTypeCode: listing => pick(lists.unitTypes, seedOf(listing)),
  directionCode: listing => pick(lists.propertyDirections, seedOf(listing)),
  tenureCode: (_, project) => (project?.tenure ? { FREEHOLD: 1, LEASE99: 2 }[project.tenure] : null),
  conditionCodes: ({ furnishing }) => [{ UNFUR: 1, PART: 2, FULL: 3 }[furnishing ?? 'UNFUR']],
  unitFeatureCodes: listing => [1, 2 + (seedOf(listing) % 4)],
  buildingFacilityCodes: (_, project) => facilitiesOf(project).map(({ code }) => code),
  extension(listing, project) {
    const seed = seedOf(listing)
    return {
      isCoAgency: seed % 2 === 0,
      isLiveTourAvailable: seed % 3 === 0,
      isBumiLot: seed % 9 === 1,
      availableDate: null,
      unexpiredLeaseYear: project?.tenure === 'LEASE99' ? 60 + (seed % 35) : null,
      titleTypeCode: project?.group === 'L' ? 1 : 2,
      landTitleTypeCode: project?.group === 'C' ? 2 : 1,
      occupancyCode: pick(lists.occupancies, seed),
      saleableAreaDimension: null,
      grossAreaDimension: project?.group === 'L' ? { width: 20, length: 70 } : null
    }
  },
  title: ({ title }) => ({ en_GB: title.en, ms_MY: null }),
  description: ({ description }) => ({
    en_GB: description.en,
    ms_MY: description.en && 'Hubungi saya untuk melihat rumah.'
  }),
  images: listing => picturesOf(listing, 'photo'),
  floorPlans: listing => picturesOf(listing, 'floorPlan'),
  photo360s: (listing, _, world) =>
    ['Living room', 'Kitchen'].slice(0, seedOf(listing) % 3).map((caption, index) => ({
      id: index + 1,
      path: pathOf(world.picture(index ? 'kitchen' : 'room', `360-${seedOf(listing)}`)),
      ...{ width: 3000, height: 1600, caption: { en_GB: caption, ms_MY: caption } }
    })),
  videos: ({ media }) =>
    media
      .filter(({ kind }) => kind === 'video')
      .map(({ id, url, embedHtml }) => ({ id: String(id), url: (embedHtml && getEmbedAddress(embedHtml)) || url }))
}

const mediaOf = ({ media }: Listing, mediaKind: Media['kind']) =>
  media.filter(({ kind }) => kind === mediaKind).map(({ id, url, caption }) => [id, url, caption])
const typeOf = (_: Listing, project?: Project) => [project?.id, project?.typeCode]

/** Values that other services can change. If one has changed, it replaces the saved value. */
const externalValues: { [N in Name]?: (listing: Listing, project?: Project) => unknown } = {
  channelCode: ({ type }) => type,
  propertyTypeCode: typeOf,
  propertyGroupTypeCode: typeOf,
  propertyCategoryTypeCode: typeOf,
  location: ({ placeId, latitude, longitude, block, unit, floor }, project) => [
    ...[placeId, latitude, longitude, block, unit, floor],
    ...[project?.id, project?.name.en, project?.street]
  ],
  salePrice: ({ type, price }) => [type, price],
  rentPrice: ({ type, price }) => [type, price],
  saleableArea: ({ floorArea }) => floorArea,
  grossArea: ({ landArea }) => landArea,
  grossAreaMeasurementCode: ({ landArea }) => landArea,
  bedroom: ({ bedrooms }) => bedrooms,
  bathroom: ({ bathrooms }) => bathrooms,
  conditionCodes: ({ furnishing }) => furnishing,
  description: ({ description }) => description.en,
  images: listing => mediaOf(listing, 'photo'),
  floorPlans: listing => mediaOf(listing, 'floorPlan'),
  videos: listing => mediaOf(listing, 'video')
}

const externalValueOf = (name: Name, listing: Listing, project?: Project) =>
  JSON.stringify(externalValues[name]?.(listing, project) ?? null)

const names = Object.keys(defaultValues) as Name[]

interface StoredAnswers {
  answers: Answers
  externalValues: Map<Name, string>
}
const saved = new WeakMap<Listing, StoredAnswers>()

export function answerOf<N extends Name>(world: World, listing: Listing, name: N): Answers[N] {
  const project = world.projects.get(listing.projectId)
  const stored = saved.get(listing)
  return stored && stored.externalValues.get(name) === externalValueOf(name, listing, project)
    ? stored.answers[name]
    : (defaultValues[name](listing, project, world) as Answers[N])
}

export const answersOf = (world: World, listing: Listing) =>
  Object.fromEntries(names.map(name => [name, answerOf(world, listing, name)])) as unknown as Answers

/** Saves the fields that other services can't store. Call this after the other services have been updated. */
export function storeAnswers(world: World, listing: Listing, answers: Answers) {
  const project = world.projects.get(listing.projectId)
  saved.set(listing, {
    answers,
    externalValues: new Map(names.map(name => [name, externalValueOf(name, listing, project)]))
  })
}

/** Returns the empty fields of a new listing. */
export const noAnswers = (): Answers => ({
  ...(Object.fromEntries(names.map(name => [name, null])) as unknown as Answers),
  channelCode: 1,
  grossAreaMeasurementCode: measurementCodes.squarefeet,
  location: {
    ...{ placeId: null, projectId: null, township: null, lot: null, address: null, postalCode: null },
    ...{ block: null, unit: null, floor: null, latitude: null, longitude: null, hideUnitFloor: true }
  },
  extension: {
    ...{ isCoAgency: null, isLiveTourAvailable: null, isBumiLot: null, availableDate: null, unexpiredLeaseYear: null },
    ...{ titleTypeCode: null, landTitleTypeCode: null, occupancyCode: null },
    ...{ saleableAreaDimension: null, grossAreaDimension: null }
  },
  ...{ conditionCodes: [], unitFeatureCodes: [], buildingFacilityCodes: [], title: {}, description: {} },
  ...{ images: [], floorPlans: [], photo360s: [], videos: [] }
})
