import { isOwnAccount } from '../auth/isOwnAccount'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { eventsIn, readEventIdsOf, type Watchlist, watchlistsOf } from '../insights/watchlists'
import { formatAddress } from '../listings/texts'
import { listOf } from '../search/findSuggestions'
import { errorResponse, service } from '../service'
import { isEntitled } from './gravono'

export const marketWatch = service()

const eventsFor = (world: World, agent: Agent, watchlists: Iterable<Watchlist> = watchlistsOf(world, agent)) =>
  eventsIn(world, agent, watchlists, isEntitled(agent, 'marketWatch', 'priceChange'))

const unreadIn = (world: World, agent: Agent, watchlists?: Iterable<Watchlist>): number => {
  const read = readEventIdsOf(world, agent)
  return eventsFor(world, agent, watchlists).filter(({ id }) => !read.has(id)).length
}

marketWatch.get('/v1/watchlists', c => {
  const { world, agent } = c.var
  const watchlists = [...watchlistsOf(world, agent)].reverse().map(watchlist => {
    const { agentId: _, ...rest } = watchlist
    return { ...rest, unread: unreadIn(world, agent, [watchlist]) }
  })
  return c.json({ data: watchlists })
})

marketWatch.post('/v1/watchlists', async c => {
  const { world, agent, clock } = c.var
  const { name, location, districts = [] } = await c.req.json()
  const isKnown = districts.every((code: string) => world.places.get(code)?.country === agent.country)
  if (!name || !isKnown || !!location?.objectId === districts.length > 0) {
    return errorResponse(c, 422, 'INVALID_WATCHLIST', 'A watchlist has a name, and either a location or districts')
  }
  const watchlists = watchlistsOf(world, agent)
  const areaOf = (watched: Pick<Watchlist, 'location' | 'districts'>) =>
    [watched.location?.objectType, watched.location?.objectId, ...[...watched.districts].sort()].join()
  if (watchlists.find(each => areaOf(each) === areaOf({ location, districts }))) {
    return errorResponse(c, 409, 'DUPLICATE_WATCHLIST', 'The agent watches this already')
  }
  const now = clock.date().toISOString()
  const id = String(Date.parse(now))
  watchlists.add({ id, agentId: agent.id, name, created: now, ...(location && { location }), districts })
  return c.json({ data: { id } }, 201)
})

marketWatch.delete('/v1/watchlists/:id', c => {
  const isRemoved = watchlistsOf(c.var.world, c.var.agent).remove(c.req.param('id'))
  return isRemoved
    ? c.json({ data: {} })
    : errorResponse(c, 404, 'WATCHLIST_NOT_FOUND', 'The agent has no such watchlist')
})

marketWatch.get('/v1/notification/marketwatch/unread/count', c => {
  const { world, agent } = c.var
  if (!isOwnAccount(agent, c.req.query('agentId'))) {
    return errorResponse(c, 403, 'FORBIDDEN', 'Agents see their own notifications only')
  }
  return c.json({ data: { count: unreadIn(world, agent) } })
})

marketWatch.get('/v1/notification/marketwatch/list', c => {
  const { world, agent } = c.var
  const { watchlistId, type, page = '1', limit = '20', locale = 'en' } = c.req.query()
  const watchlist = watchlistsOf(world, agent).get(watchlistId)
  if (watchlistId && !watchlist) return errorResponse(c, 404, 'WATCHLIST_NOT_FOUND', 'The agent has no such watchlist')
  const isThai = locale.startsWith('th')
  const types = listOf(type)
  const read = readEventIdsOf(world, agent)
  const events = eventsFor(world, agent, watchlist && [watchlist]).filter(
    each => types.length === 0 || types.includes(each.type)
  )
  const first = (Number(page) - 1) * Number(limit)
  const notifications = events.slice(first, first + Number(limit)).map(({ id, type, at, listing, oldPrice }) => ({
    id,
    type,
    date: at,
    isRead: read.has(id),
    listing: {
      id: listing.id,
      type: listing.type,
      title: (isThai && listing.title.th) || listing.title.en,
      address: formatAddress(world, listing, isThai),
      price: listing.price
    },
    ...(oldPrice !== undefined && { oldPrice, change: listing.price > oldPrice ? 'increase' : 'decrease' })
  }))
  return c.json({ data: { notifications, total: events.length } })
})

marketWatch.post('/v1/notification/marketwatch/read', async c => {
  const { ids = [] } = await c.req.json()
  const read = readEventIdsOf(c.var.world, c.var.agent)
  for (const id of ids) read.add(String(id))
  return c.json({ data: {} })
})
