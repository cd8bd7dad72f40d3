import { createPerWorld } from '../createPerWorld'
import { ownListing } from '../listings/posting'
import { fromLocalTime } from '../localTime'
import { service } from '../service'

const ids = createPerWorld(() => ({ last: 7000 }))

/** Error codes of this service. 0 means success. */
const unknownListing = 1
const invalidTimes = 2

export const autoRepost = service()

autoRepost.post('/v1/:country/autoRepost/:action{create|edit}', async c => {
  const { world, agent, clock } = c.var
  const { id, listingIds, startDate, endDate, schedules = [], recurring } = await c.req.json()
  const listing = ownListing(world, agent, listingIds?.[0])
  const isNew = c.req.param('action') === 'create'
  if (listing?.status !== 'ACT' || (!isNew && listing.autoRepost?.id !== id)) {
    return c.json({ status: unknownListing })
  }
  const [start, end] = [startDate, endDate].map(text => fromLocalTime(String(text), listing.country))
  const hasTimes = recurring || schedules.some(({ times }: { times: string[] }) => times.length > 0)
  if (!(start! < end!) || end! < clock.now() || !hasTimes) return c.json({ status: invalidTimes })
  listing.autoRepost = {
    id: isNew ? ++ids(world).last : id,
    statusCode: start! > clock.now() ? 'SCHEDULED' : 'ACTIVE',
    creditsUsed: isNew ? 0 : listing.autoRepost!.creditsUsed,
    startDate: startDate.replace(' ', 'T'),
    endDate: endDate.replace(' ', 'T'),
    schedules,
    ...(recurring && { recurring })
  }
  return c.json({ status: 0 })
})

autoRepost.post('/v1/:country/autoRepost/stop', async c => {
  const listing = ownListing(c.var.world, c.var.agent, (await c.req.json()).listingIds?.[0])
  if (!listing?.autoRepost) return c.json({ status: unknownListing })
  delete listing.autoRepost
  return c.json({ status: 0 })
})
