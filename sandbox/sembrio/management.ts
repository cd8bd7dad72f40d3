/*
 * Lets agents find and manage their listings through GraphQL: search, publish, upgrade, extend,
 * take offline, copy and delete. A mutation first fetches the listing through `ownListing` or
 * `permittedListing`, then usually checks its status, and only then buys products or changes the
 * listing. Changes are made in place on the object in the shared world, and that same object is
 * returned, so the field resolvers at the end report its new state. Purchases and the move online
 * are left to the functions from `./purchases`, which must run after the checks.
 */
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing } from '../data/types'
import { nextMediaId, rotations } from '../listings/media'
import { prepareCrossPost } from './crossPosts'
import { stateCodes } from './listing'
import { isDegraded, isPermitted, type permissions } from './listingDetails'
import { pageOf } from './pageOf'
import { buy, extend, ownListing, putOnline, readvertise, readvertisePrice, requireStatus } from './purchases'
import { quotesOf, tierOf } from './quotes'
import { maxDescription } from './readAnswers'
import { Rejection, type SchemaPart, type SembrioContext } from './SchemaPart'
import { copyAnswers, requireCompleteListing } from './saveAnswers'
import { type Search, searchListings } from './searchListings'

const { statusCodes, productCodes } = referenceData
/**
 * Milliseconds, to match the differences between `Date.parse` results.
 */
const day = 86_400_000

/**
 * Without quotes, nothing is bought and a null `isAutoUpgrade` keeps the current setting. With
 * quotes, null counts as false.
 */
interface UpgradeInput {
  id: string
  quoteIds?: string[] | null
  isAutoUpgrade?: boolean | null
}
/**
 * Here the quotes arrive in groups, which `publishListing` flattens into one list of IDs.
 */
interface PublishInput extends Omit<UpgradeInput, 'quoteIds'> {
  quotes: { quoteIds: string[] }[]
  isPostCrossListing?: boolean | null
}

/** Returns when the listing got its current status. */
const statusDateOf = ({ status, expires, lastPosted, created }: Listing) =>
  status === 'EXP' ? expires : (lastPosted ?? created)

/** Gives copied media new IDs, because the listing editors delete and rotate media by ID only. */
function copyMedia(
  { media, coverId }: Listing,
  world: SembrioContext['var']['world']
): Pick<Listing, 'media' | 'coverId'> {
  // Maps each old ID to its new one, so that the media, the rotations and the cover all switch to
  // the same new IDs.
  const ids = new Map(media.map(({ id }) => [id, nextMediaId(world)]))
  const angles = rotations(world)
  // Rotations are stored apart from the media, so they must be copied too, or a rotated photo
  // would lose its angle in the copy. Media without a stored angle are skipped.
  for (const [id, copied] of ids) if (angles.has(id)) angles.set(copied, angles.get(id)!)
  // The clone keeps later edits to the copy's media away from the original. A listing without a
  // cover gives a copy without one, because the lookup returns undefined.
  return {
    media: structuredClone(media).map(medium => ({ ...medium, id: ids.get(medium.id)! })),
    coverId: ids.get(coverId!)
  }
}

/** Creates a draft with the same content as the listing. */
function duplicate(listing: Listing, { var: { world, clock } }: SembrioContext): Listing {
  // Fields are listed one by one, so a new field of `Listing` is not copied until it is added
  // here. Dates of posting and expiry and the link to the other brand are left out on purpose of
  // being a fresh draft.
  const { id, version, agentId, country, brand, type, projectId, placeId, latitude, longitude } = listing
  const { title, description, price, bedrooms, bathrooms, floorArea, landArea, floor, furnishing } = listing
  const { block, unit, details, qualityScore } = listing
  // Runs before anything is created, so a refused copy leaves no draft and no media IDs behind. A
  // description of exactly the maximum length passes.
  if (description.en.length > maxDescription) {
    throw new Rejection(400, ['DESCRIPTION_EXCEED_MAX_LENGTH'], `The description of ${id} is too long`)
  }
  const copy = world.listings.add({
    ...{ id: world.listings.nextId(), version, agentId, country, brand, type, projectId, placeId, latitude, longitude },
    ...{ title, description, price, bedrooms, bathrooms, floorArea, landArea, floor, furnishing },
    ...{ block, unit, ...copyMedia(listing, world), details: structuredClone(details), qualityScore },
    status: 'DRAFT',
    created: clock.date().toISOString(),
    products: [],
    statistics: { impressions: 0, views: 0 }
  })
  // Needs the finished copy as its target, so it has to follow `add`.
  copyAnswers(world, listing, copy)
  return copy
}

/** Returns the agent's own listing. Throws if the agent lacks the permission. */
function permittedListing(id: string, permission: (typeof permissions)[number], c: SembrioContext): Listing {
  // The listing comes first because the permission is worked out from it. Listing 45 has 45 % 24 =
  // 21 and 45 / 24 rounded down to 1, so it lacks the permission at index 1, `canOfflineListing`.
  const listing = ownListing(id, c)
  if (!isPermitted(listing, permission))
    throw new Rejection(403, ['PERMISSION_DENIED'], `The agent lacks ${permission}`)
  return listing
}

/**
 * Level 4 is not searchable. Each name yields three arguments in the schema below, such as
 * `locationLevel1`, `locationLevel1NanoId` and `locationLevel1Text`.
 */
const searchedLevels = [1, 2, 3, 5].map(level => `locationLevel${level}`)

/** GraphQL schema for the actions on an agent's listings, and for the prices of these actions. */
export const management: SchemaPart = {
  schema: `
    extend type Query {
      listing(id: ID!): Listing
      listings(
        statusCode: Int
        isDegraded: Boolean
        page: String
        limit: Int
        sortByCode: Int
        channelCode: Int
        isAuction: Boolean
        propertyCategoryTypeCode: Int
        propertyTypeCode: Int
        unitTypeCode: Int
        listingProductCode: Int
        organisationId: Int
        listerId: Int
        listingListerType: String
        quality: Boolean
        fromPrice: Float
        toPrice: Float
        isAutoUpgrade: Boolean
        searchText: String
        ${searchedLevels.map(level => `${level}: String ${level}NanoId: String ${level}Text: String`).join(' ')}
      ): ListingPage
      reAdvertiseQuotes(listingIds: [ID!]!): [ListingCost!]!
    }
    extend type Mutation {
      upgradeListing(input: UpgradeListingInput!): ListingAnswer
      publishListing(input: PublishListingInput!): PublishAnswer
      reAdvertiseListing(input: ListingInput!): ListingAnswer
      extendListing(input: ListingInput!): ListingAnswer
      offlineListing(input: ListingInput!): ListingAnswer
      duplicateListing(input: ListingInput!): ListingAnswer
      cancelAutoUpgrade(input: ListingInput!): ListingAnswer
      deleteListing(input: ListingInput!): DeletionAnswer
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
    type DeletionAnswer { listingHasDeleted: Boolean }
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
      shareLink: String
      isCrossListingActive: Boolean
    }
    type ListingConfig { createdVersion: Int }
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
    listings({ statusCode, page, limit, sortByCode, ...search }: Search, c) {
      // Applies all filters except the status, because the summary and the totals below must cover
      // every status.
      const own = searchListings(c.var.world, c.var.clock.date(), c.var.agent.id, search)
      // A missing or zero code selects all statuses. One code can select several, such as ACT and
      // CONV for online. `filter` also returns a new array, so the sorting below leaves `own`
      // untouched.
      const found = own.filter(({ status }) => !statusCode || stateCodes[status] === statusCode)
      // Puts the latest status change first. Listings without a date compare as an empty text and
      // come last.
      found.sort((one, other) => (statusDateOf(other) ?? '').localeCompare(statusDateOf(one) ?? ''))
      // Code 2 means oldest first, which also moves listings without a date to the front. Other
      // codes keep the default order.
      if (sortByCode === 2) found.reverse()
      // The totals count `own`, so they stay the same whichever status or page is shown. A status
      // without listings is still reported, with a total of 0.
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
      listingIds.map(listingId => ({ listingId, cost: readvertisePrice(ownListing(listingId, c)) }))
  },

  Mutation: {
    // Serves two purposes: it buys products for a listing, or puts an offline listing back online
    // without buying anything.
    upgradeListing({ input: { id, quoteIds, isAutoUpgrade } }: { input: UpgradeInput }, c) {
      const isOnline = ownListing(id, c).status === 'ACT'
      // The permission depends on the effect: an online listing is upgraded, while any other would
      // be published again.
      const listing = permittedListing(id, isOnline ? 'canUpgradeListing' : 'canPublishListing', c)
      // An online listing is accepted only with quotes, since without them there would be nothing
      // to buy and nothing to put online.
      requireStatus(listing, ...(quoteIds?.length ? (['ACT', 'SUSP', 'PAUSE'] as const) : (['SUSP', 'PAUSE'] as const)))
      if (quoteIds?.length) buy(listing, quoteIds, isAutoUpgrade === true, c)
      else for (const product of listing.products) product.isAuto = isAutoUpgrade ?? product.isAuto
      // A listing that is already online must not be posted again just because a product was
      // added.
      if (listing.status !== 'ACT') putOnline(listing, c.var.clock.date())
      return { listing }
    },
    publishListing({ input: { id, quotes, isAutoUpgrade, isPostCrossListing } }: { input: PublishInput }, c) {
      const listing = permittedListing(id, 'canPublishListing', c)
      // Only drafts and expired listings can be published here; suspended and paused ones return
      // through `upgradeListing`.
      requireStatus(listing, 'DRAFT', 'EXP')
      requireCompleteListing(c.var.world, listing)
      const quoteIds = quotes.flatMap(each => each.quoteIds)
      // Keeps only chosen quotes that are really on offer for this listing. The first one that is
      // not the standard product decides the tier of the cross-post, and without one the standard
      // product is used.
      const offered = quotesOf(c.var.world, c.var.agent, listing).filter(({ quoteId }) => quoteIds.includes(quoteId))
      const tier = offered.find(({ productCode }) => productCode !== productCodes.standard)
      // Prepared before the purchase but carried out after it. If the preparation throws, nothing
      // has been bought; if the purchase throws, nothing has been cross-posted.
      const crossPost = isPostCrossListing && prepareCrossPost(listing, tier?.productCode ?? productCodes.standard, c)
      buy(listing, quoteIds, isAutoUpgrade === true, c)
      if (crossPost) crossPost()
      putOnline(listing, c.var.clock.date())
      return { listings: [listing] }
    },
    reAdvertiseListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = permittedListing(id, 'canReAdvertiseListing', c)
      readvertise(listing, c)
      return { listing }
    },
    extendListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = permittedListing(id, 'canExtendListing', c)
      extend(listing, c)
      return { listing }
    },
    offlineListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = permittedListing(id, 'canOfflineListing', c)
      requireStatus(listing, 'ACT')
      listing.status = 'SUSP'
      // `statusDateOf` reads this date for listings that have not expired, so the listing shows
      // when it went offline and moves up in the list.
      listing.lastPosted = c.var.clock.date().toISOString()
      return { listing }
    },
    // Returns the new draft, not the listing that was copied.
    duplicateListing: ({ input: { id } }: { input: { id: string } }, c) => ({
      listing: duplicate(permittedListing(id, 'canDuplicateListing', c), c)
    }),
    cancelAutoUpgrade({ input: { id } }: { input: { id: string } }, c) {
      // Needs ownership but none of the permissions, unlike most of the other actions.
      const listing = ownListing(id, c)
      requireStatus(listing, 'ACT')
      // Clears the setting on all products of the listing, not only on the current tier.
      for (const product of listing.products) product.isAuto = false
      return { listing }
    },
    deleteListing({ input: { id } }: { input: { id: string } }, c) {
      const listing = permittedListing(id, 'canDeleteListing', c)
      // An online listing has to be taken offline before it can be deleted.
      requireStatus(listing, 'DRAFT', 'SUSP', 'PAUSE', 'EXP')
      // The listing stays in the world with another status, so lookups by ID can still find it,
      // and `stateCodes` reports it as deleted.
      listing.status = 'DEL'
      return { listingHasDeleted: true }
    }
  },

  types: {
    Listing: {
      shareLink: ({ id }: Listing, _, c) => `${c.var.world.address}/sembrio-web/listing/${id}`,
      // A listing without a counterpart on the other brand gives false.
      isCrossListingActive: ({ otherBrand }: Listing) => otherBrand?.status === 'ACT',
      upgrade: (listing: Listing, _, c) => quotesOf(c.var.world, c.var.agent, listing),
      // Compares with true, so a tier without the setting gives false instead of undefined.
      isAutoUpgrade: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).isAuto === true,
      productDuration(listing: Listing, _, c) {
        const { starts, ends } = tierOf(listing, c.var.clock.date())
        // Rounds to whole days, so a period of 29.6 days gives 30. A tier without a start or an
        // end has no duration.
        return starts && ends ? Math.round((Date.parse(ends) - Date.parse(starts)) / day) : null
      },
      productUpgradeDate: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).starts,
      productExpiryDate: (listing: Listing, _, c) => tierOf(listing, c.var.clock.date()).ends,
      nextRotationDate: () => null,
      expiryDate: ({ expires }: Listing) => expires,
      statusDate: statusDateOf,
      isDegraded,
      // Versions 1 and 3 are passed on; anything else, including a missing version, is reported as
      // 2.
      config: ({ version }: Listing) => ({ createdVersion: version === 1 || version === 3 ? version : 2 })
    }
  }
}
