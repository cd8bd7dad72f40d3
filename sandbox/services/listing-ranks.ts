import { ownListing } from '../listings/posting'
import { rankOf } from '../listings/ranks'
import { queryList } from '../queries'
import { service } from '../service'

/** How long it takes to update a rank after a posting, in ms. */
const computingTime = 20_000

export const listingRanks = service()

listingRanks.get('/v1/listing-performance/rank', c => {
  const { world, agent, clock } = c.var
  const results = queryList(c, 'listingIds').flatMap(id => {
    const listing = ownListing(world, agent, id)
    const rank = listing && rankOf(world, clock.date(), listing)
    if (!rank) return []
    const posted = Date.parse(listing.lastPosted!)
    const isComputed = clock.now() - posted >= computingTime
    const updatedAt = new Date(posted + (isComputed ? computingTime : -3600_000)).toISOString()
    return [{ listingId: listing.id, ...rank, updatedAt }]
  })
  return c.json({ results })
})
