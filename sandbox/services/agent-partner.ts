import { CurrencyTypeCode, ProductTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Context } from 'hono'
import { graphqlService } from '../graphql'
import { costOf, ownListing, postListing, statusOn } from '../listings/posting'
import { type SignedInEnv, service } from '../service'

/** Service that cross-posts an agent's listings to Sembrio. */
export const agentPartner = service()

const posting = {
  action: ProductTypeCode.Activate,
  brand: 'sbo',
  currency: CurrencyTypeCode.AdCredit
} as const

const requestedListing = (c: Context<SignedInEnv>, id: number) => ownListing(c.var.world, c.var.agent, id)

const schema = `
  type Eligibility { result: Boolean }
  type Price { postListing: Float }
  type Prices { results: Price }
  type Copy { listingId: Float, success: Boolean, errorMessage: String }
  type Copies { results: [Copy] }
  type Query {
    sboCrossListing_canListingBeCrossListed(listingId: Float!): Eligibility
    sboCrossListing_getSBOCreditPrice: Prices
    sboCrossListing_getSBOActivationCredit(listingId: Float!): Prices
  }
  type Mutation { sboCrossListing_syncCrossListingFromKVO(listingIds: [Float!]!): Copies }
`

const handleRequest = graphqlService(schema, {
  sboCrossListing_canListingBeCrossListed: ({ listingId }: { listingId: number }, c) => ({
    result: Boolean(c.var.agent.otherBrandId && requestedListing(c, listingId))
  }),
  sboCrossListing_getSBOCreditPrice: () => ({ results: { postListing: 1 } }),
  sboCrossListing_getSBOActivationCredit: ({ listingId }: { listingId: number }, c) => {
    const listing = requestedListing(c, listingId)
    return { results: listing ? { postListing: costOf(listing, posting) } : null }
  },
  sboCrossListing_syncCrossListingFromKVO: ({ listingIds }: { listingIds: number[] }, c) => ({
    results: listingIds.map(listingId => {
      const listing = requestedListing(c, listingId)
      const denial = !listing
        ? 'LISTING_NOT_FOUND'
        : // A copy that already exists is only updated.
          statusOn(listing, 'sbo') !== 'ACT' &&
          postListing({ world: c.var.world, now: c.var.clock.date() }, c.var.agent, listing, posting)
      return { listingId, success: !denial, errorMessage: denial || null }
    })
  })
})

agentPartner.post('/', handleRequest)
