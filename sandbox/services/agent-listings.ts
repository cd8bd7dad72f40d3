import type { WithNulls } from '@core/network/parseResponse'
import type { ListingPrice } from '@kvo/stores/ad-products/ListingPrices'
import { findListings } from '../listings/findListings'
import { managedListing } from '../listings/managedListing'
import { ownListing } from '../listings/posting'
import { estateByCode } from '../listings/references'
import { queryList } from '../queries'
import { service } from '../service'
import { listingsResponse } from './listing-management'

export const agentListings = service()

/**
 * Returns an agent's listings, filtered by status and by the project or place of a featured-agent slot. Without a
 * status, returns active and suspended listings.
 */
agentListings.get('/v1/listings', c => {
  const { world } = c.var
  const [projects, estates] = [
    queryList(c, 'property_id'),
    queryList(c, 'hdb_estate').map(code => estateByCode(world, code)?.id ?? '')
  ]
  const [districts, areas] = [queryList(c, 'district_code'), queryList(c, 'area_code')]
  const isIn = (wanted: string[], ...codes: string[]) =>
    wanted.length === 0 || wanted.some(code => codes.some(own => own.toLowerCase() === code.toLowerCase()))
  const found = findListings(c).filter(({ status, projectId, placeId }) => {
    const places = world.placesAbove(placeId).map(({ id }) => id)
    return (
      (c.req.query('status_code') || ['ACT', 'SUSP'].includes(status)) &&
      isIn(projects, String(projectId)) &&
      isIn(estates, ...places) &&
      isIn(districts, ...places) &&
      isIn(areas, ...places)
    )
  })
  return listingsResponse(c, found)
})

agentListings.get('/v1/:country/listingPrices', c => {
  const { world, agent, clock } = c.var
  const result = queryList(c, 'listingIds').flatMap((id): WithNulls<ListingPrice>[] => {
    const listing = ownListing(world, agent, id)
    if (!listing) return []
    const { charges, pricingInfo, discountEndDates } = managedListing(world, clock.date(), listing, 'en')
    return [{ listingId: listing.id, charges, pricingInfo, discountEndDates }]
  })
  return c.json({ result })
})
