import type { ListingPricesResponse } from '@kvo/features/listing-creation-v3/store/states'
import { chargesOf } from '../listings/charges'
import { ownListing } from '../listings/posting'
import { listingNotFound, service } from '../service'

export const variablePricing = service()

variablePricing.get('/v1/:country/listingPrices/:id', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  const { activate, repost } = chargesOf(listing)
  return c.json({ errors: [], result: { charges: { activate, repost } } } satisfies ListingPricesResponse)
})
