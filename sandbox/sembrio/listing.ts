/*
 * Defines the GraphQL type for a listing and resolves the fields that several screens share. Most
 * resolvers read their value through `answerOf` instead of from the listing itself, then convert
 * it to a reference, a price or a location. `stateCodes` is also used by the lead and management
 * schemas, so a change to it affects their status texts, filters and totals as well.
 */
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { answerOf } from './answers'
import { english } from './common'
import { levelsOf } from './projects'
import { tierOf } from './quotes'
import { referenceOf } from './references'
import type { SchemaPart } from './SchemaPart'

const { statusCodes } = referenceData

/**
 * Maps the internal statuses to the fewer codes of the service. The mapping cannot be reversed:
 * the offline code can mean SUSP or PAUSE. The record type makes the compiler demand a code for
 * each status.
 */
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

/**
 * Derives the label from the key, so "online" becomes "Online".
 */
const statuses = Object.entries(statusCodes).map(([name, code]) => {
  const label = name[0]!.toUpperCase() + name.slice(1)
  return { code, label, description: label }
})

/**
 * Combines the levels of the known place or project with what was entered by hand. A known
 * township or building wins; the entered `township` and `lot` only fill the gaps.
 */
function locationOf(world: World, listing: Listing) {
  const where = answerOf(world, listing, 'location')
  // Takes out the fields that need converting, so that the raw values do not reach the response
  // through `rest`.
  const { placeId, projectId, township, lot, address, ...rest } = where
  const project = projectId ? world.projects.get(projectId) : undefined
  const levels = levelsOf(world, placeId ?? '', project)
  const street = address ? english(address) : null
  // The order of the spreads matters: the fields after `levels` replace its entries, and `rest`
  // comes last, so an answer with the same name overrides the values set here.
  return {
    ...levels,
    level3: levels.level3 ?? (township && { text: english(township) }),
    level4: street && { text: street },
    level5: levels.level5 ?? (lot && { text: english(lot) }),
    address: street,
    hasNoTownship: project !== undefined && !levels.level3,
    showPIN: rest.latitude !== null && rest.longitude !== null,
    hideCarParkNo: false,
    hideLocationLevel3: false,
    ...rest
  }
}

/**
 * Null stays null, which marks a price that does not apply. A price of 0 is kept, because the test
 * is on the object and not on the amount.
 */
const priceOf = (price: { fixed: number } | null) => price && { currencyCode: 'MYR', ...price }

/** GraphQL schema for agents' listings, with the fields that several screens use. */
export const listing: SchemaPart = {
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
      channel: (each: Listing, _, c) => referenceOf('channels', answerOf(c.var.world, each, 'channelCode')),
      propertyType: (each: Listing, _, c) =>
        referenceOf('propertyTypes', answerOf(c.var.world, each, 'propertyTypeCode')),
      status: ({ status }: Listing) => statuses.find(({ code }) => code === stateCodes[status]),
      // The product depends on the current time, because `tierOf` picks the tier for the given
      // date.
      listingProduct: (each: Listing, _, { var: { clock } }) => ({
        id: each.id,
        ...referenceOf('listingProducts', tierOf(each, clock.date()).code)
      }),
      lister: ({ agentId }: Listing, _, { var: { world } }) => world.agents.get(agentId),
      representationLister: () => null,
      organisationId: ({ agentId }: Listing, _, { var: { world } }) => world.agents.get(agentId)?.agencyId,
      location: (each: Listing, _, { var: { world } }) => locationOf(world, each),
      salePrice: (each: Listing, _, c) => priceOf(answerOf(c.var.world, each, 'salePrice')),
      rentPrice: (each: Listing, _, c) => priceOf(answerOf(c.var.world, each, 'rentPrice')),
      saleableArea: (each: Listing, _, c) => answerOf(c.var.world, each, 'saleableArea'),
      grossArea: (each: Listing, _, c) => answerOf(c.var.world, each, 'grossArea'),
      bedroom: (each: Listing, _, c) => answerOf(c.var.world, each, 'bedroom')
    }
  }
}
