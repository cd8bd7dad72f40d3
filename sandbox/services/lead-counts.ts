import { localDay } from '../insights/localDay'
import { sourceOf } from '../leads/sourceOf'
import { ownListing } from '../listings/posting'
import { listingNotFound, service } from '../service'

/** Service that counts the leads of listings, in total and by source. */
export const leadCounts = service()

leadCounts.get('/v3/lead-management/leads-count/listings', c => {
  const { world, agent } = c.var
  // Dates are compared as strings, so the defaults '' and '9' include every day.
  const { listingIds = '', fromDate = '', toDate = '9', showSourceDistribution } = c.req.query()
  const [first, last] = [fromDate.slice(0, 10), toDate.slice(0, 10)]
  const listings = listingIds.split(',').map(id => ownListing(world, agent, id))
  if (listings.some(listing => !listing)) return listingNotFound(c)
  const data = listings.map(listing => {
    const leads = world.leads.where(({ listingId, created }) => {
      const day = localDay(created, agent.country)
      return listingId === listing!.id && first <= day && day <= last
    })
    const sources: Record<string, number> = {}
    for (const lead of leads) sources[sourceOf(lead)] = (sources[sourceOf(lead)] ?? 0) + 1
    return {
      listingId: listing!.id,
      totalLeads: leads.length,
      ...(showSourceDistribution === 'true' && { sources })
    }
  })
  return c.json({ isSuccess: true, data })
})
