import type { PaidAction, PaidActionAnswer } from '@service/ads-products/AdsProductsApi'
import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { costOf, ownListing, postListing } from '../listings/posting'
import { statusOf } from '../listings/statusOf'
import { service } from '../service'

const creditMismatch = 4005
const notAllowed = 10008

export const adsProducts = service()

adsProducts.post('/api/v1/listing/:action{activate|repost}', async c => {
  const { world, agent, clock } = c.var
  const { listingId, expectedCredit } = (await c.req.json()) as PaidAction
  const action = c.req.param('action') as 'activate' | 'repost'
  const post = { action, brand: agent.brand, currency: CurrencyTypeCode.AdCredit }
  const answer = (status: number) => c.json({ status } satisfies PaidActionAnswer)

  const listing = ownListing(world, agent, listingId)
  if (!listing) return answer(notAllowed)
  if (Number(expectedCredit) !== costOf(listing, post)) return answer(creditMismatch)
  return answer(statusOf(postListing({ world, now: clock.date() }, agent, listing, post)))
})
