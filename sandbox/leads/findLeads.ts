import type { Context } from 'hono'
import type { Lead } from '../data/types'
import type { World } from '../data/World'
import { queryList } from '../queries'
import type { SignedInEnv } from '../service'
import { mobileHashOf, umstidOf } from './leadRecord'

/**
 * Returns the agent's leads that match the request's filters, newest first. A filter with several values matches any of
 * them.
 */
export function findLeads(c: Context<SignedInEnv>): Lead[] {
  const { world, agent } = c.var
  const { isCoBrokeLead, listingId, consumerUmstid, consumerMobileHash } = c.req.query()
  const filter = (name: string, test: (lead: Lead, values: string[]) => boolean) => {
    const values = queryList(c, name)
    return (lead: Lead) => values.length === 0 || test(lead, values)
  }
  const tests = [
    filter('quality', ({ quality }, values) => values.includes(quality)),
    filter('source', ({ channel }, values) => values.includes(channel)),
    filter('type', (lead, values) => values.includes(typeOf(world, lead))),
    filter('role', ({ isFromAgent }, values) => values.includes(isFromAgent ? 'AGENT' : 'CONSUMER')),
    // `leadIntent` only filters enquiries from the agent's profile. Enquiries about listings always match.
    filter(
      'leadIntent',
      ({ type, intent }, values) => type === 'AGENT_LISTING' || values.includes(intent === 'SELL' ? 'SELLER' : 'OTHER')
    ),
    filter('status', ({ isRead }, values) => values.includes(isRead ? 'READ' : 'NEW')),
    filter('labels', ({ labels }, values) => labels.some(label => values.includes(label))),
    (lead: Lead) => isCoBrokeLead !== 'true' || lead.isCoBroke === true,
    (lead: Lead) => !listingId || String(lead.listingId) === listingId,
    (lead: Lead) => !consumerUmstid || umstidOf(lead) === consumerUmstid,
    (lead: Lead) => !consumerMobileHash || mobileHashOf(lead) === consumerMobileHash
  ]
  return world.leadsOf(agent.id).filter(lead => tests.every(test => test(lead)))
}

/** Returns what a lead is about: an active listing, an inactive one, or the agent's profile. */
export const typeOf = (world: World, { listingId }: Lead) =>
  listingId ? (world.listings.get(listingId)?.status === 'ACT' ? 'ACTIVE' : 'INACTIVE') : 'PROFILE'
