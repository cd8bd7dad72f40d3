import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing } from '../data/types'
import { referenceOf, stateCodes } from './listing'
import { pageOf } from './pageOf'
import { buy, demandStatus, extend, ownListing, putOnline, readvertise, readvertisePrice } from './purchases'
import { quotesOf, tierOf } from './quotes'
import type { Subject } from './Subject'

const { statusCodes, productCodes, measurementCodes } = referenceData
const day = 86_400_000

interface ListingSearch {
  statusCode?: number
  isDegraded?: boolean
  page?: string
  limit?: number
}
interface UpgradeInput {
  id: string
  quoteIds?: string[] | null
  isAutoUpgrade?: boolean | null
}
interface PublishInput extends Omit<UpgradeInput, 'quoteIds'> {
  quotes: { quoteIds: string[] }[]
}

/** Some listings lack details that buyers need; for some of them the time is over. */
const lacksDetails = ({ id }: Listing) => id % 17 === 5
const isDegraded = ({ id, status }: Listing) => status === 'SUSP' && id % 7 === 3

/** The day on which the listing came into its state. */
const statusDateOf = ({ status, expires, lastPosted, created }: Listing) =>
  status === 'EXP' ? expires : (lastPosted ?? created)

const permissions = [
  'canPublishListing',
  'canOfflineListing',
  'canDeleteListing',
  'canDuplicateListing',
  'canEditListing',
  'canUpgradeListing',
  'canReAdvertiseListing',
  'canExtendListing'
]

/** What agents do with their listings, and what it costs. */
export const management: Subject = {
  schema: `
    extend type Query {
      listing(id: ID!): Listing
      listings(statusCode: Int, isDegraded: Boolean, page: String, limit: Int): ListingPage
      listingsByIds(ids: [ID!]!): [Listing!]!
      reAdvertiseQuotes(listingIds: [ID!]!): [ListingCost!]!
      extendQuotes(listingIds: [ID!]!): [ListingCost!]!
    }
    extend type Mutation {
      upgradeListing(input: UpgradeListingInput!): ListingAnswer
      publishListing(input: PublishListingInput!): PublishAnswer
      reAdvertiseListing(input: ListingInput!): ListingAnswer
      extendListing(input: ListingInput!): ListingAnswer
    }
    input ListingInput { id: ID! }
    input UpgradeListingInput { id: ID!, quoteIds: [ID!], isAutoUpgrade: Boolean }
    input PublishQuotesInput { channelCode: Int!, quoteIds: [ID!]! }
    input PublishListingInput {
      id: ID!
      quotes: [PublishQuotesInput!]!
      isAutoUpgrade: Boolean
      isPostCrossListing: Boolean
    }
    type ListingAnswer { listing: Listing }
    type PublishAnswer { listings: [Listing!] }
    type ListingCost { listingId: ID!, cost: Int! }
    type ListingPage {
      data: [Listing!]!
      pagination: Pagination!
      summary: ListingSummary
      totalPerStatus: [StatusTotal!]
    }
    type ListingSummary { isRequiredLocationUpdate: Boolean }
    type StatusTotal { statusCode: Int!, total: Int! }
    extend type Listing {
      propertyCategoryType: Reference
      grossAreaMeasurement: Reference
      upgrade: [Quote!]
      isAutoUpgrade: Boolean
      productDuration: Int
      productUpgradeDate: String
      productExpiryDate: String
      nextRotationDate: String
      expiryDate: String
      statusDate: String
      isDegraded: Boolean
      config: ListingConfig
      requestorListingPermission: ListingPermission
    }
    extend type ListingExtension { isWithinMigrationGracePeriod: Boolean, isMigrationUpdateRequired: Boolean }
    extend type ListingImage { url: String, width: Int, height: Int, isKVOMedia: Boolean }
    extend type ListingLocation { postalCode: String }
    type ListingConfig { createdVersion: Int }
    type ListingPermission { ${permissions.map(name => `${name}: Boolean`).join(' ')} }
    type Quote {
      quoteId: ID
      productCode: Int
      productDuration: Int
      title: String
      description: String
      cost: Int
      originalCost: Int
      discountPercentage: Int
      remaining: Int
      disabled: Boolean
      isPromo: Boolean
      promoBase: PromoBase
    }
    type PromoBase { productDuration: Int }`,

  Query: {
    listing: ({ id }: { id: string }, c) => ownListing(id, c),
    listingsByIds: ({ ids }: { ids: string[] }, c) => ids.map(id => ownListing(id, c)),
    listings({ statusCode, isDegraded: onlyDegraded, page, limit }: ListingSearch, c) {
      const own = c.var.world.listingsOf(c.var.agent.id).filter(each => !onlyDegraded || isDegraded(each))
      const found = own.filter(({ status }) => !statusCode || stateCodes[status] === statusCode)
      found.sort((one, other) => (statusDateOf(other) ?? '').localeCompare(statusDateOf(one) ?? ''))
      return {
        ...pageOf(found, page, limit ?? undefined),
        summary: { isRequiredLocationUpdate: own.some(({ isMisplaced }) => isMisplaced) },
        totalPerStatus: Object.values(statusCodes).map(code => ({
          statusCode: code,
          total: own.filter(({ status }) => stateCodes[status] === code).length
        }))
      }
    },
    reAdvertiseQuotes: ({ listingIds }: { listingIds: string[] }, c) =>
      listingIds.map(listingId => ({ listingId, cost: readvertisePrice(ownListing(listingId, c)) })),
    extendQuotes: ({ listingIds }: { listingIds: string[] }, c) =>
      listingIds.map(listingId => {
        const quotes = quotesOf(c.var.world, c.var.agent, ownListing(listingId, c))
        return { listingId, cost: quotes.find(({ productCode }) => productCode === productCodes.standard)!.cost }
      })
  },

  Mutation: {
    upgradeListing({ input: { id, quoteIds, isAutoUpgrade } }: { input: UpgradeInput }, c) {
      const listing = ownListing(id, c)
      demandStatus(listing, ...(quoteIds?.length ? (['ACT', 'SUSP', 'PAUSE'] as const) : (['SUSP', 'PAUSE'] as const)))
      if (quoteIds?.length) buy(listing, quoteIds, isAutoUpgrade === true, c)
      else for (const product of listing.products) product.isAuto = isAutoUpgrade ?? product.isAuto
      if (listing.status !== 'ACT') putOnline(listing, c.var.clock.date())
      return { listing }
    },
    publishListing({ input: { id, quotes, isAutoUpgrade } }: { input: PublishInput }, c) {
      const listing = ownListing(id, c)
      demandStatus(listing, 'DRAFT', 'EXP')
      buy(
        listing,
        quotes.flatMap(({ quoteIds }) => quoteIds),
        isAutoUpgrade === true,
        c
      )
      putOnline(listing, c.var.clock.date())
      return { listings: [listing] }
    },
    reAdvertiseListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = ownListing(id, c)
      readvertise(listing, c)
      return { listing }
    },
    extendListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = ownListing(id, c)
      extend(listing, c)
      return { listing }
    }
  },

  types: {
    Listing: {
      propertyCategoryType: ({ projectId }: Listing, _, { var: { world } }) =>
        referenceOf('propertyCategoryTypes', world.projects.get(projectId)?.group === 'C' ? 2 : 1),
      grossAreaMeasurement: () => referenceOf('measurements', measurementCodes.squarefeet),
      upgrade: (listing: Listing, _, c) => quotesOf(c.var.world, c.var.agent, listing),
      isAutoUpgrade: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).isAuto === true,
      productDuration(listing: Listing, _, c) {
        const { starts, ends } = tierOf(listing, c.var.clock.date())
        return starts && ends ? Math.round((Date.parse(ends) - Date.parse(starts)) / day) : null
      },
      productUpgradeDate: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).starts,
      productExpiryDate: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).ends,
      nextRotationDate: () => null,
      expiryDate: ({ expires }: Listing) => expires,
      statusDate: statusDateOf,
      isDegraded,
      config: ({ version }: Listing) => ({ createdVersion: version === 1 ? 1 : 2 }),
      requestorListingPermission: () => Object.fromEntries(permissions.map(name => [name, true])),
      extension: (listing: Listing) => ({
        isSaleableAreaVerified: false,
        isMigrationUpdateRequired: lacksDetails(listing),
        isWithinMigrationGracePeriod: lacksDetails(listing) && listing.id % 2 === 0
      }),
      images: ({ media }: Listing) =>
        media
          .filter(({ kind }) => kind === 'photo')
          .map(({ id, url }) => ({
            id,
            url,
            path: new URL(url).pathname,
            width: 1200,
            height: 900,
            isKVOMedia: false
          }))
    }
  }
}
