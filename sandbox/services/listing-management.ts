import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { Context } from 'hono'
import type { Listing } from '../data/types'
import { findListings } from '../listings/findListings'
import { managedListing } from '../listings/managedListing'
import { ownListing } from '../listings/posting'
import { rankOf } from '../listings/ranks'
import { queryList } from '../queries'
import { nearbyStations } from '../search/nearbyStations'
import { listingNotFound, type SignedInEnv, service } from '../service'

type Request = Context<SignedInEnv>

const past: ListingStatus[] = ['COMP', 'DEL', 'EXP']

/** Service for the lists of an agent's own listings, and for all actions on them that cost no credits. */
export const listingManagement = service()

listingManagement.get('/v1/listingManagement', c => {
  if (c.req.query('agent_id') !== String(c.var.agent.id)) return rejection(c, 'The agent is missing')
  return listingsResponse(c, findListings(c))
})

listingManagement.patch('/v1/listingManagement/:id', async c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  const { notes } = await c.req.json()
  if (typeof notes !== 'string' || notes.length > 1000) return rejection(c, 'The note cannot be saved')
  listing.note = notes
  return c.json({ status: 'OK' })
})

listingManagement.post('/v1/listingManagement/availability-status', async c => {
  const { status, listingIds } = await c.req.json()
  const listings = ownListings(c, listingIds)
  if (!listings) return listingNotFound(c)
  if (!['available', 'in_offer', 'completed'].includes(status)) return rejection(c, 'There is no such status')
  for (const listing of listings) {
    if (status === 'completed') endListing(listing, 'COMP')
    listing.prompt = status === 'in_offer' ? { type: 'IN_OFFER_PROMPT', endDate: inWeeks(c, 2) } : undefined
  }
  return c.json({ status: 'OK' })
})

listingManagement.post('/v1/listingManagement/delist', async c => {
  const { listingIds, statusCode } = await c.req.json()
  const listings = ownListings(c, listingIds)
  if (!listings) return listingNotFound(c)
  if (!past.includes(statusCode)) return rejection(c, 'A listing cannot be delisted to this status')
  if (listings.some(({ status }) => status !== 'ACT')) return rejection(c, 'Only active listings can be delisted')
  for (const listing of listings) endListing(listing, statusCode)
  return c.json({ status: 'OK' })
})

listingManagement.delete('/v1/listing/:kind{past|draft}/:id', c => {
  const { world, agent } = c.var
  const listing = ownListing(world, agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  const isOfKind =
    c.req.param('kind') === 'past' ? past.includes(listing.status) : ['DRAFT', 'SUSP'].includes(listing.status)
  if (!isOfKind) return rejection(c, 'The listing has another status')
  world.listings.remove(listing.id)
  return c.json({ status: 'OK' })
})

listingManagement.get('/v1/listings/lsot-affected-listings', c =>
  c.json(c.var.world.listingsOf(c.var.agent.id).flatMap(({ id, isMisplaced }) => (isMisplaced ? [id] : [])))
)

listingManagement.get('/v1/listings/:id/rank', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  const rank = listing && rankOf(c.var.world, c.var.clock.date(), listing)
  return rank ? c.json(rank) : listingNotFound(c)
})

listingManagement.get('/v2/listings/rank', c => {
  const { world, agent, clock } = c.var
  const ids = queryList(c, 'listingIds')
  if (ids.length > 10) return rejection(c, 'At most 10 listings can be asked for')
  const ranks = ids.map(id => {
    const listing = ownListing(world, agent, id)
    return [id, listing && rankOf(world, clock.date(), listing, c.req.query('listingActivity'))] as const
  })
  return c.json({ rank: Object.fromEntries(ranks.filter(([, rank]) => rank)) })
})

/** Returns listings near stations, for the featured-agent slots of these stations. */
listingManagement.get('/v1/listing/es/search', c => {
  const wanted = queryList(c, 'mrt_stations')
  const isNear = (listing: Listing) =>
    nearbyStations(listing.country, listing).some(([codes]) => codes.split('/').some(code => wanted.includes(code)))
  const listings = c.var.world.listingsOf(c.var.agent.id).filter(each => each.status === 'ACT' && isNear(each))
  return listingsResponse(c, listings)
})

listingManagement.get('/v1/agent/searchAgency', c => {
  const { world, agent } = c.var
  const agencies = world.agencies.where(({ country }) => country === agent.country)
  return c.json(agencies.map(({ id, name, licence }) => ({ id, name, ceaLicenseNo: licence })))
})

export function listingsResponse(c: Request, found: Listing[]) {
  const { world, clock } = c.var
  const { page = '1', limit = '20', locale = 'en' } = c.req.query()
  const first = (Number(page) - 1) * Number(limit)
  const listings = found
    .slice(first, first + Number(limit))
    .map(listing => managedListing(world, clock.date(), listing, locale))
  return c.json({ listings, total: found.length })
}

function endListing(listing: Listing, status: ListingStatus) {
  Object.assign(listing, { status, autoRepost: undefined, prompt: undefined, products: [] })
}

function ownListings(c: Request, ids: unknown): Listing[] | undefined {
  const listings = [ids].flat().map(id => ownListing(c.var.world, c.var.agent, id as string))
  return listings.length > 0 && listings.every(each => each !== undefined) ? listings : undefined
}

const inWeeks = ({ var: { clock } }: Request, weeks: number) =>
  new Date(clock.now() + weeks * 7 * 86_400_000).toISOString()

/** Returns an error with a text to show to agents, in the format of the services for listings. */
export const rejection = (c: Request, statusDescription: string) => c.json({ status: 400, statusDescription }, 400)
