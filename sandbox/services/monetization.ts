import type { CampaignConfigAnswer } from '@kvo/stores/ad-products/campaignConfig'
import type { CampaignStatusAnswer } from '@kvo/stores/ad-products/campaignStatus'
import { isOwnAccount } from '../auth/isOwnAccount'
import { ownListing } from '../listings/posting'
import { refuse, service } from '../service'

export const monetization = service()

monetization.get('/v1/promote/:agentId/campaignConfig', c => {
  const { world, agent } = c.var
  if (!isOwnAccount(agent, c.req.param('agentId'))) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  const listing = ownListing(world, agent, c.req.query('listingId'))
  if (!listing) return refuse(c, 404, 'LISTING_NOT_FOUND', 'The agent has no such listing')
  const price = listing.type === 'SALE' ? 12 : 8
  const priority = (key: string, factor: number) => {
    return { key, price: price * factor, promo: (price * factor) / 2, dailyAppearanceSearch: 500 * factor }
  }
  return c.json({
    defaults: { cpm: price, priority: 'medium', duration: 7 },
    priorities: [priority('low', 1), priority('medium', 2), priority('high', 3), priority('highest', 4)],
    budgets: { ad: { min: 5, max: 60 }, prime: { min: 2, max: 30 } }
  } satisfies CampaignConfigAnswer)
})

/** Of three active listings: one campaign runs, one ends soon, and one waits for credits. */
monetization.get('/v1/promote/:agentId/listingStatuses', c => {
  const { world, agent, clock } = c.var
  if (!isOwnAccount(agent, c.req.param('agentId'))) return refuse(c, 403, 'FORBIDDEN', 'This is another agent')
  const states: Partial<CampaignStatusAnswer>[] = [
    { active: true },
    { active: true, expiring: true },
    { insufficientCredits: true }
  ]
  const active = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  const stopDate = new Date(clock.now() + 5 * 86_400_000).toISOString()
  return c.json(
    active.slice(3, 3 + states.length).map(({ id }, index): CampaignStatusAnswer => {
      return { listingId: id, campaign: { id: 7000 + index, stopDate }, ...states[index] }
    })
  )
})
