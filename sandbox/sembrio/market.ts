/*
 * Computes market figures from the listings in the sandbox world each time a query arrives, and
 * stores nothing between calls. Resolvers that take a listing ID go through ownListing first, so
 * an agent gets an error for a listing that isn't their own. Rivals are active Malaysian listings.
 * They are counted by running ad product to find where tiers start, or averaged by impressions to
 * judge one listing against its city and its exact place. Dates come from the context's clock, not
 * from the system time.
 */
import type { Listing } from '../data/types'
import { lastDays } from '../insights/listingDays'
import { isRunning } from '../listings/products'
import { rankOf } from '../listings/ranks'
import { ownListing } from './purchases'
import type { SchemaPart } from './SchemaPart'

interface District {
  locationLevel2Text?: string
  locationLevel2Id?: string
  channelCode: number
}

/**
 * Used for the tiers' start pages as well as for the search range, so the two stay consistent.
 */
const pageSize = 20
/** Last page of search results that counts, because buyers don't look at later ones. */
const lastPage = 50

/**
 * Expresses the difference from the average as a rounded percentage: 150 against 120 gives "25%"
 * and true, 90 against 120 gives "-25%" and false. An average of zero would divide by zero, so it
 * counts as no difference. Differences that round to zero give "0" without a percent sign.
 */
function comparedWith(own: number, average: number) {
  const percentage = average ? Math.round((own / average - 1) * 100) : 0
  return { text: percentage ? `${percentage}%` : '0', isPositive: percentage > 0 }
}

/** GraphQL schema for comparing a listing with others in the same place. */
export const market: SchemaPart = {
  schema: `
    extend type Query {
      maSRP(
        locationLevel1Text: String
        locationLevel2Text: String
        channelCode: Int!
        propertyCategoryTypeCode: Int!
      ): MarketPages
      maSummary(locationLevel2Id: ID!, channelCode: Int!, propertyCategoryTypeCode: Int!): MarketSummary
      listingPosition(listingId: ID!, channelCode: Int!): ListingPosition
      marketComparison(listingId: ID!, duration: String!): MarketComparison
    }
    type MarketComparison { listingId: ID, impressions: ImpressionComparison }
    type ImpressionComparison { builtUp: ComparedFigures, land: ComparedFigures }
    type ComparedFigures {
      district: Float
      estate: Float
      self: Float
      districtPercentage: ComparedPercentage
      estatePercentage: ComparedPercentage
    }
    type ComparedPercentage { text: String, isPositive: Boolean }
    type MarketPages { pageRange: [MarketPage!] }
    type MarketPage { tier: String, pageStartBuffered: Int }
    type MarketSummary { startDate: String, endDate: String, featuredMultiplier: Float, premiumMultiplier: Float }
    type ListingPosition { inSearchRange: Boolean, position: Int }`,
  Query: {
    /** Returns on which page of the search results each tier starts. Listings of higher tiers come first. */
    maSRP({ locationLevel2Text, channelCode }: District, { var: { world, clock } }) {
      const now = clock.date()
      // Channel code 2 selects rentals, and every other code selects sales. The city is matched by
      // its exact English name, including case.
      const rivals = world.listings.where(
        ({ country, status, type, placeId }) =>
          country === 'my' &&
          status === 'ACT' &&
          type === (channelCode === 2 ? 'RENT' : 'SALE') &&
          world.placeOfLevel(placeId, 'city')?.name.en === locationLevel2Text
      )
      // A product that isn't running at this moment doesn't lift its listing out of the standard
      // tier, so it must not count here.
      const has = ({ products }: Listing, ...codes: string[]) =>
        products.some(product => codes.includes(product.code) && isRunning(product, now))
      const premium = rivals.filter(each => has(each, 'zephra', 'spotlight', 'ranked-spotlight')).length
      const featured = rivals.filter(each => has(each, 'boost-v2')).length
      // Takes the number of listings ahead of a tier. With 45 premium and 10 featured listings,
      // featured starts on page 3 (45 / 20) and standard also on page 3 (55 / 20), so tiers can
      // share a page. Exactly 20 listings ahead fill page 1, and the next tier starts on page 2.
      const startOf = (ahead: number) => 1 + Math.floor(ahead / pageSize)
      return {
        pageRange: [
          { tier: 'Premium', pageStartBuffered: 1 },
          { tier: 'Featured', pageStartBuffered: startOf(premium) },
          { tier: 'Standard', pageStartBuffered: startOf(premium + featured) }
        ]
      }
    },
    maSummary(_, { var: { clock } }) {
      // The first and last entries become the start and end dates, so this depends on the order in
      // which lastDays returns the days.
      const days = lastDays(30, clock.date(), 'my')
      return { startDate: days[0], endDate: days.at(-1), featuredMultiplier: 3, premiumMultiplier: 8 }
    },
    listingPosition({ listingId }: { listingId: string }, c) {
      const found = rankOf(c.var.world, c.var.clock.date(), ownListing(listingId, c))
      // The range ends at rank 1000 (50 pages of 20), which still counts as inside. If rankOf
      // finds nothing, its empty result is passed on in place of a position.
      return found && { inSearchRange: found.rank <= lastPage * pageSize, position: found.rank }
    },
    marketComparison({ listingId }: { listingId: string }, c) {
      const listing = ownListing(listingId, c)
      const { placeId, statistics } = listing
      const { world } = c.var
      // The average includes the listing itself if it is active. Without rivals the sum is divided
      // by 1, which gives 0 instead of NaN.
      const averageOf = (isNear: (other: Listing) => boolean) => {
        const rivals = world.listings.where(each => each.country === 'my' && each.status === 'ACT' && isNear(each))
        return Math.round(rivals.reduce((sum, each) => sum + each.statistics.impressions, 0) / (rivals.length || 1))
      }
      const cityOf = (id: string) => world.placeOfLevel(id, 'city')?.id
      const [city, self] = [cityOf(placeId), statistics.impressions]
      const [district, estate] = [
        averageOf(each => cityOf(each.placeId) === city),
        averageOf(each => each.placeId === placeId)
      ]
      const figures = {
        district,
        estate,
        self,
        districtPercentage: comparedWith(self, district),
        estatePercentage: comparedWith(self, estate)
      }
      const none = { district: 0, estate: 0, self: 0, districtPercentage: { text: '0', isPositive: false } }
      // A listing with a land area reports its figures under land, any other under builtUp. The
      // opposite side is filled with zeros.
      return {
        listingId,
        impressions: listing.landArea ? { builtUp: none, land: figures } : { builtUp: figures, land: none }
      }
    }
  }
}
