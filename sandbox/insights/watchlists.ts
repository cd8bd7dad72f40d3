import { createPerWorld } from '../createPerWorld'
import { Table } from '../data/Table'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import { priceChangesOf } from '../listings/priceHistory'
import { findSuggestions } from '../search/findSuggestions'

export interface Watchlist {
  id: string
  agentId: number
  name: string
  created: string
  /** The search suggestion that the agent selected for the watchlist. */
  location?: { objectId: string; objectType: string; displayText: string }
  /** District codes. Empty if the watchlist has a location. */
  districts: string[]
}

export interface MarketEvent {
  /** Event ID, which is the same in every watchlist, so that duplicates can be removed. */
  id: string
  type: 'listing_addition' | 'listing_price_change'
  at: string
  listing: Listing
  oldPrice?: number
}

const day = 24 * 3600 * 1000
/** Maximum distance between a listing and the watched station or school, in degrees. About a kilometre. */
const maxDistance = 0.01

const tables = createPerWorld(() => new Map<number, Table<Watchlist>>())
const readEventIds = createPerWorld(() => new Map<number, Set<string>>())

/** Returns an agent's watchlists. Agents with many listings already have one. */
export function watchlistsOf(world: World, agent: Agent): Table<Watchlist> {
  const known = tables(world).get(agent.id)
  if (known) return known
  const own = new Table<Watchlist>()
  tables(world).set(agent.id, own)
  const newest = agent.username.startsWith('agent.') && newestOfOthers(world, agent)
  // In Malaysia, cities take the place of districts.
  const levelOfDistricts = agent.country === 'my' ? 'city' : 'district'
  const district = newest && world.placeOfLevel(newest.placeId, levelOfDistricts)
  if (district) {
    const { id, name } = district
    own.add({
      id: '1',
      agentId: agent.id,
      name: (agent.country === 'th' && name.th) || name.en,
      created: new Date(world.started - 14 * day).toISOString(),
      districts: [id]
    })
  }
  return own
}

const othersListings = (world: World, agent: Agent) =>
  world.listings.where(
    ({ country, agentId, status, firstPosted }) =>
      country === agent.country &&
      ![agent.id, agent.otherBrandId].includes(agentId) &&
      status === 'ACT' &&
      !!firstPosted
  )

const newestOfOthers = (world: World, agent: Agent) =>
  othersListings(world, agent).sort((a, b) => b.firstPosted!.localeCompare(a.firstPosted!))[0]

export function readEventIdsOf(world: World, agent: Agent): Set<string> {
  const known = readEventIds(world).get(agent.id) ?? new Set()
  readEventIds(world).set(agent.id, known)
  return known
}

/** Returns the events in these watchlists since they were created, without duplicates and newest first. */
export function eventsIn(world: World, agent: Agent, watchlists: Iterable<Watchlist>, withPrices: boolean) {
  const found = new Map<string, MarketEvent>()
  const listings = othersListings(world, agent)
  for (const watchlist of watchlists) {
    const covers = coverageOf(world, agent, watchlist)
    for (const listing of listings) {
      if (!covers(listing)) continue
      for (const event of eventsOf(world, listing, withPrices)) {
        if (event.at >= watchlist.created) found.set(event.id, event)
      }
    }
  }
  return [...found.values()].sort((a, b) => b.at.localeCompare(a.at))
}

function eventsOf(world: World, listing: Listing, withPrices: boolean): MarketEvent[] {
  const { id, firstPosted = '' } = listing
  const addition: MarketEvent = { id: `${id}-new`, type: 'listing_addition', at: firstPosted, listing }
  if (!withPrices) return [addition]
  const changes = priceChangesOf(world, listing).filter(({ at }) => at > firstPosted)
  return [
    addition,
    ...changes.map(({ at, oldPrice }, index): MarketEvent => {
      return { id: `${id}-price-${index + 1}`, type: 'listing_price_change', at, listing, oldPrice }
    })
  ]
}

/** Returns a function that checks whether a listing is in the watched area. */
function coverageOf(world: World, { country }: Agent, { location, districts }: Watchlist) {
  const isWithin = (ids: string[]) => (listing: Listing) =>
    world.placesAbove(listing.placeId).some(({ id }) => ids.includes(id))
  if (!location) return isWithin(districts)
  const { objectId, objectType } = location
  if (objectType === 'PROPERTY') return ({ projectId }: Listing) => String(projectId) === objectId
  if (world.places.get(objectId)) return isWithin([objectId])
  const spot = findSuggestions(world, { country, text: '', types: [objectType] }).find(
    found => found.objectId === objectId
  )
  if (!spot) return () => false
  if (objectType === 'STREET') return ({ projectId }: Listing) => world.projects.get(projectId)?.street === spot.name.en
  return ({ latitude, longitude }: Listing) =>
    Math.hypot(latitude - spot.latitude, longitude - spot.longitude) < maxDistance
}
