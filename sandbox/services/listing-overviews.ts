import type {
  BuyerSearchRecommendation,
  LpiOverview,
  LpiPriceChange,
  LpiPriceInsights,
  ViewsBreakdown
} from '@feature/unified-lpi/data/records'
import type { ListingPerformanceOverview } from '@kvo/features/listing-performance/records'
import type { Context } from 'hono'
import type { Listing } from '../data/types'
import {
  daysBetween,
  type Figures,
  leadsByListing,
  listingDays,
  priceChanges,
  productsOn,
  sumOf
} from '../insights/listingDays'
import { ownListing } from '../listings/posting'
import { formatPrice } from '../listings/texts'
import { refuse, type SignedInEnv, service } from '../service'

/** What one listing has brought in, day by day. */
export const listingOverviews = service()

type Request = Context<SignedInEnv>

const notFound = (c: Request) => refuse(c, 404, 'LISTING_NOT_FOUND', 'The agent has no such listing')

/** The days of the listing, or what is wrong with the request. */
function daysOf(c: Request, listing: Listing, [first = '', last = '']: (string | undefined)[]) {
  const days = daysBetween(first, last)
  if (days.length === 0 || days.length > 400) return refuse(c, 400, 'INVALID_RANGE', 'The days cannot be read')
  const { world } = c.var
  const leads = leadsByListing(world.leads.where(({ listingId }) => listingId === listing.id))
  return listingDays(listing, leads.get(listing.id) ?? [], days)
}

const totalsOf = (days: Figures[]) => {
  const { impressions, views, leads } = sumOf(days)
  return { totalImpressions: impressions, totalViews: views, totalLeads: leads }
}

listingOverviews.get('/v2/listing-performance/overview', c => {
  const { listing_id, start_date = '', end_date = '' } = c.req.query()
  const listing = ownListing(c.var.world, c.var.agent, listing_id)
  if (!listing) return notFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  return c.json({
    overview: {
      ...totalsOf(days),
      dateRange: { startDate: start_date, endDate: end_date },
      trendData: days
    } satisfies ListingPerformanceOverview
  })
})

/** The same with the ad products that ran. */
listingOverviews.get('/v3/listing-performance/overview', c => {
  const { world, clock, agent } = c.var
  const { listing_id, start_date, end_date } = c.req.query()
  const listing = ownListing(world, agent, listing_id)
  if (!listing) return notFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  const products = productsOn(
    world,
    clock.date(),
    listing,
    days.map(({ date }) => date)
  )
  // Figures are counted every half hour.
  const ingestedAt = new Date(Math.floor(clock.now() / 1_800_000) * 1_800_000).toISOString()
  const overview: Omit<LpiOverview, 'ingestedAt'> = {
    ...totalsOf(days),
    trendData: days.map((day, index) => ({ ...day, ...products[index], ingestedAt }))
  }
  return c.json({ results: [{ overview }] })
})

const viewed = {
  totalGalleryCount: 0.62,
  totalFloorPlanCount: 0.21,
  totalMapCount: 0.14,
  totalDescriptionCount: 0.33,
  totalShortlistCount: 0.06,
  totalShareCount: 0.03
}

listingOverviews.get('/v2/listing-performance/views-breakdown', c => {
  const { listing_id, start_date, end_date } = c.req.query()
  const listing = ownListing(c.var.world, c.var.agent, listing_id)
  if (!listing) return notFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  const { views } = sumOf(days)
  const summary = Object.fromEntries(Object.entries(viewed).map(([name, share]) => [name, Math.round(views * share)]))
  return c.json({ data: { summary } satisfies ViewsBreakdown })
})

listingOverviews.get('/v1/listing/price-change', c => {
  const { world, clock, agent } = c.var
  const { listing_id, fromDate = '', toDate = '9' } = c.req.query()
  const listing = ownListing(world, agent, listing_id)
  if (!listing) return notFound(c)
  const changes = priceChanges(world, clock.date(), listing)
  return c.json({
    data: changes.filter(({ date }) => fromDate <= date && date <= toDate)
  } satisfies LpiPriceChange)
})

/** When buyers look for homes like this one; nobody looks for what nobody sees. */
listingOverviews.get('/v1/listing-performance/buyer-search-recommendation', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.query('listingId'))
  if (!listing) return notFound(c)
  const slots = [
    { dayOfWeek: 'SATURDAY', startTime: '10:00', endTime: '12:00' },
    { dayOfWeek: 'SUNDAY', startTime: '19:00', endTime: '21:00' },
    { dayOfWeek: 'WEDNESDAY', startTime: '20:00', endTime: '22:00' }
  ]
  return c.json({
    data: { slots: listing.statistics.impressions > 0 ? slots : [] }
  } satisfies BuyerSearchRecommendation)
})

/** Homes of the same type in the same place. */
listingOverviews.get('/v1/listing-insights/similar-listings', c => {
  const { world, agent } = c.var
  const listing = ownListing(world, agent, c.req.query('listingId'))
  if (!listing) return notFound(c)
  const similar = world.listings.where(
    each =>
      each.id !== listing.id && each.status === 'ACT' && each.type === listing.type && each.placeId === listing.placeId
  )
  return c.json({
    data: similar
      .slice(0, 10)
      .map(each => ({ listingId: each.id, title: each.title.en, price: formatPrice(each, false) }))
  } satisfies LpiPriceInsights)
})
