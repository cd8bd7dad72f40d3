import { issuesOf } from '../listings/issues'
import { ownListing } from '../listings/posting'
import { queryList } from '../queries'
import { listingNotFound, service } from '../service'

/** Service that returns which listings have issues, and which can be verified. */
export const listingChecks = service()

listingChecks.get('/v1/listings/issues', c => {
  const { world, agent } = c.var
  const listings = queryList(c, 'listingIds').flatMap(id => ownListing(world, agent, id) ?? [])
  const issues = listings.map(listing => [listing.id, issuesOf(listing)] as const).filter(([, own]) => own.length > 0)
  // Without any issues, the service returns a list instead of an object.
  return c.json(issues.length > 0 ? Object.fromEntries(issues) : [])
})

listingChecks.get('/v1/listings/verification/eligibility/:id', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  return c.json({ listingId: listing.id, isEligible: listing.status === 'ACT' && !listing.verification })
})

/** Criteria of the quality score: name, points, step in the listing editor, and field. */
const criteria: [id: string, score: number, step: string, field?: string][] = [
  ['3_user_photos', 20, 'media'],
  ['1_user_photo', 1, 'media'],
  ['videos_or_virtual_tours', 5, 'media'],
  ['description', 5, 'detail'],
  ['floorplans', 5, 'media', 'floorplans'],
  ['landarea', 3, 'detail'],
  ['furnishing', 5, 'detail'],
  ['property', 1, 'location'],
  ['property_photo', 1, 'media'],
  ['location', 15, 'location'],
  ['price', 1, 'detail'],
  ['bedrooms', 5, 'detail'],
  ['bathrooms', 3, 'detail'],
  ['floorarea', 5, 'detail'],
  ['unit_features', 5, 'detail'],
  ['minPrice', 15, 'detail'],
  ['min_psu', 20, 'detail']
]

listingChecks.get('/v1/reference/listing/quality-score-criteria', c => {
  const own = criteria.filter(([id]) => id !== 'floorplans' || c.req.query('region') !== 'th')
  return c.json({ unit: own.map(([id, score, step, field]) => ({ id, score, step, field })) })
})
