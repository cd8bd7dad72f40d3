import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing, Project } from '../data/types'
import type { World } from '../data/World'
import { english } from './common'
import { tierOf } from './quotes'
import { lists } from './references'
import type { Subject } from './Subject'

const { propertyTypeCodes, statusCodes } = referenceData

const typeCodes: Record<string, number> = {
  CONDO: propertyTypeCodes.condominium,
  SRES: propertyTypeCodes.serviceResidence,
  APT: propertyTypeCodes.apartment,
  TERRA: propertyTypeCodes.terraceHouse,
  SEMI: propertyTypeCodes.semiDHouse,
  BUNG: propertyTypeCodes.bungalow,
  OFF: propertyTypeCodes.office,
  SHOP: propertyTypeCodes.shopOffice
}

export const stateCodes: Record<Listing['status'], number> = {
  ACT: statusCodes.online,
  CONV: statusCodes.online,
  DRAFT: statusCodes.draft,
  SUSP: statusCodes.offline,
  PAUSE: statusCodes.offline,
  EXP: statusCodes.expired,
  COMP: statusCodes.deleted,
  DEL: statusCodes.deleted
}

const statuses = Object.entries(statusCodes).map(([name, code]) => {
  const label = name[0]!.toUpperCase() + name.slice(1)
  return { code, label, description: label }
})

type ListName = Exclude<keyof typeof lists, 'unitTypes'>
export const referenceOf = (list: ListName, code: number | undefined) => lists[list].find(each => each.code === code)

const level = (place: { id: number | string; name: { en: string } } | undefined) =>
  place && { id: String(place.id), nanoId: `n-${place.id}`, text: english(place.name.en) }

/** The levels of a place, from its state to a building in it. */
export const levelsOf = (world: World, placeId: string, project?: Project) => ({
  level1: level(world.placeOfLevel(placeId, 'state')),
  level2: level(world.placeOfLevel(placeId, 'city')),
  level3: level(world.placeOfLevel(placeId, 'township')),
  level5: level(project)
})

function locationOf(world: World, { placeId, projectId, latitude, longitude, block, unit }: Listing) {
  const project = world.projects.get(projectId)
  const address = [unit, block, project?.street, project?.postalCode].filter(Boolean).join(', ')
  return {
    ...levelsOf(world, placeId, project),
    address: english(address),
    postalCode: project?.postalCode,
    latitude,
    longitude,
    hideUnitFloor: false
  }
}

export const propertyTypeOf = (project?: Project) => referenceOf('propertyTypes', typeCodes[project?.typeCode ?? ''])

export const propertyCategoryOf = (project?: Project) =>
  referenceOf('propertyCategoryTypes', project?.group === 'C' ? 2 : 1)

/** An agent's listing. Its fields here are those that several screens ask for. */
export const listing: Subject = {
  schema: `
    type Listing {
      id: ID!
      channel: Reference
      propertyType: Reference
      status: Reference
      listingProduct: ListingProduct
      lister: User
      representationLister: User
      organisationId: Int
      location: ListingLocation
      salePrice: Price
      rentPrice: Price
      saleableArea: Float
      grossArea: Float
      extension: ListingExtension
      bedroom: Int
      images: [ListingImage!]
    }
    type ListingProduct { id: Int, code: Int, description: String, label: String }
    type ListingLocation {
      level1: LocationLevel
      level2: LocationLevel
      level3: LocationLevel
      level5: LocationLevel
      address: LocalizedText
      latitude: Float
      longitude: Float
      hideUnitFloor: Boolean
    }
    type LocationLevel { id: String, nanoId: String, text: LocalizedText }
    type Price { currencyCode: String, fixed: Float }
    type ListingExtension { isSaleableAreaVerified: Boolean }
    type ListingImage { id: Int, path: String }`,
  types: {
    Listing: {
      channel: ({ type }: Listing) => referenceOf('channels', type === 'SALE' ? 1 : 2),
      propertyType: ({ projectId }: Listing, _, c) => propertyTypeOf(c.var.world.projects.get(projectId)),
      status: ({ status }: Listing) => statuses.find(({ code }) => code === stateCodes[status]),
      listingProduct: (each: Listing, _, { var: { clock } }) => ({
        id: each.id,
        ...referenceOf('listingProducts', tierOf(each, clock.date()).code)
      }),
      lister: ({ agentId }: Listing, _, { var: { world } }) => world.agents.get(agentId),
      representationLister: () => null,
      organisationId: ({ agentId }: Listing, _, { var: { world } }) => world.agents.get(agentId)?.agencyId,
      location: (each: Listing, _, { var: { world } }) => locationOf(world, each),
      salePrice: ({ type, price }: Listing) => (type === 'SALE' ? { currencyCode: 'MYR', fixed: price } : null),
      rentPrice: ({ type, price }: Listing) => (type === 'RENT' ? { currencyCode: 'MYR', fixed: price } : null),
      saleableArea: ({ floorArea }: Listing) => floorArea,
      grossArea: ({ landArea, floorArea }: Listing) => landArea ?? floorArea,
      bedroom: ({ bedrooms }: Listing) => bedrooms || referenceData.bedroomCodes.studio
    }
  }
}
