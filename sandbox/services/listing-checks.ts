import { issuesOf } from '../listings/issues'
import { ownListing } from '../listings/posting'
import { listed } from '../queries'
import { refuse, service } from '../service'

/** What is to be mended about listings, and which of them can be verified. */
export const listingChecks = service()

listingChecks.get('/v1/listings/issues', c => {
  const { world, agent } = c.var
  const listings = listed(c, 'listingIds').flatMap(id => ownListing(world, agent, id) ?? [])
  const issues = listings.map(listing => [listing.id, issuesOf(listing)] as const).filter(([, own]) => own.length > 0)
  // Without any, the service answers with a list.
  return c.json(issues.length > 0 ? Object.fromEntries(issues) : [])
})

listingChecks.get('/v1/listings/verification/eligibility/:id', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  if (!listing) return refuse(c, 404, 'LISTING_NOT_FOUND', 'The agent has no such listing')
  return c.json({ listingId: listing.id, isEligible: listing.status === 'ACT' && !listing.verification })
})
