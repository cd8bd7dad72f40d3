import type {
  BuyerSearchRecommendation,
  LpiOverview,
  LpiPriceChange,
  LpiPriceInsights,
  ViewsBreakdown
} from '@feature/unified-lpi/data/records'
import {
  type ListingPerformanceOverview,
  type ListingPerformanceUpdates,
  type PriceInsightsRecord,
  type ProductFlags,
  productFlags,
  ResolutionLevel
} from '@kvo/features/listing-performance/records'
import type { PerformanceRecord } from '@kvo/stores/ad-products/PerformanceAnalyticMapper'
import { type MultiplierResponse, MultiplierType } from '@kvo/stores/ad-products/upsellContent'
import type { Context } from 'hono'
import { campaignsOf } from '../campaigns/campaigns'
import { median } from '../data/transactions'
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
import { performanceStatusOf, suggestionsFor } from '../insights/suggestions'
import { ownListing } from '../listings/posting'
import { storeMessage } from '../receivedMessages'
import { errorResponse, listingNotFound, type SignedInEnv, service } from '../service'

/** Service for a listing's performance: daily statistics, price changes and similar listings. */
export const listingOverviews = service()

type Request = Context<SignedInEnv>

/** Returns the listing's figures by day, or an error response if the dates are invalid. */
function daysOf(c: Request, listing: Listing, [first = '', last = '']: (string | undefined)[]) {
  const days = daysBetween(first, last)
  if (days.length === 0 || days.length > 400) return errorResponse(c, 400, 'INVALID_RANGE', 'The days cannot be read')
  const { world, clock } = c.var
  const leads = leadsByListing(world.leads.where(({ listingId }) => listingId === listing.id))
  return listingDays(listing, leads.get(listing.id) ?? [], days, campaignsOf(world, clock.date(), listing))
}

const totalsOf = (days: Figures[]) => {
  const { impressions, views, leads } = sumOf(days)
  return { totalImpressions: impressions, totalViews: views, totalLeads: leads }
}

/** Returns the daily figures together with the ad products that ran on each day. */
function trendOf(c: Request, listing: Listing, days: (Figures & { date: string })[]) {
  const { world, clock } = c.var
  const products = productsOn(
    world,
    clock.date(),
    listing,
    days.map(({ date }) => date)
  )
  // Figures are updated every half hour.
  const ingestedAt = new Date(Math.floor(clock.now() / 1_800_000) * 1_800_000).toISOString()
  return days.map((day, index) => ({ ...day, ...products[index], ingestedAt }))
}

listingOverviews.get('/v2/listing-performance/overview', c => {
  const { listing_id, start_date = '', end_date = '' } = c.req.query()
  const listing = ownListing(c.var.world, c.var.agent, listing_id)
  if (!listing) return listingNotFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  const trendData = trendOf(c, listing, days)
  const datesOf = (flag: keyof ProductFlags) =>
    trendData.flatMap((day: Partial<ProductFlags> & { date: string }) => (day[flag] ? day.date : []))
  const adProductDates = Object.fromEntries(productFlags.map(flag => [flag, datesOf(flag)]))
  return c.json({
    overview: {
      ...totalsOf(days),
      dateRange: { startDate: start_date, endDate: end_date },
      trendData,
      adProductDates: adProductDates as Record<keyof ProductFlags, string[]>
    } satisfies ListingPerformanceOverview
  })
})

/** Returns the overview of a listing's performance, for the screen that Kelvaro's and Sembrio's apps share. */
listingOverviews.get('/v3/listing-performance/overview', c => {
  const { listing_id, start_date, end_date } = c.req.query()
  const listing = ownListing(c.var.world, c.var.agent, listing_id)
  if (!listing) return listingNotFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  const overview: Omit<LpiOverview, 'ingestedAt'> = { ...totalsOf(days), trendData: trendOf(c, listing, days) }
  return c.json({ results: [{ overview }] })
})

listingOverviews.get('/v1/listing-updates', c => {
  const { world, agent, clock } = c.var
  const { listingId, fromDate = '', toDate = '9' } = c.req.query()
  const listing = ownListing(world, agent, listingId)
  if (!listing) return listingNotFound(c)
  const days = priceChanges(world, clock.date(), listing).map(({ date }) => date)
  return c.json({
    listingId: String(listing.id),
    country: listing.country,
    priceUpdateDates: days.filter(date => fromDate <= date && date <= toDate)
  } satisfies ListingPerformanceUpdates)
})

listingOverviews.post('/v1/listing-performance/feedback', storeMessage)

listingOverviews.get('/v1/listing-performance/suggestions', c => {
  const { world, agent, clock } = c.var
  const listing = ownListing(world, agent, c.req.query('listing_id'))
  if (!listing) return listingNotFound(c)
  const own = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  const average = own.reduce((sum, { statistics }) => sum + statistics.views, 0) / own.length
  return c.json({
    fact: { views: { status: performanceStatusOf(listing.statistics.views / average) } },
    suggestions: suggestionsFor(listing, clock.date()).map(action => ({ action }))
  } satisfies PerformanceRecord)
})

const viewShares = {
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
  if (!listing) return listingNotFound(c)
  const days = daysOf(c, listing, [start_date, end_date])
  if (days instanceof Response) return days
  const { views } = sumOf(days)
  const summary = Object.fromEntries(
    Object.entries(viewShares).map(([name, share]) => [name, Math.round(views * share)])
  )
  return c.json({ data: { summary } satisfies ViewsBreakdown })
})

listingOverviews.get('/v1/listing/price-change', c => {
  const { world, clock, agent } = c.var
  const { listing_id, fromDate = '', toDate = '9' } = c.req.query()
  const listing = ownListing(world, agent, listing_id)
  if (!listing) return listingNotFound(c)
  const changes = priceChanges(world, clock.date(), listing)
  return c.json({
    data: changes.filter(({ date }) => fromDate <= date && date <= toDate)
  } satisfies LpiPriceChange)
})

/** Returns the times at which buyers search for similar homes. Empty if the listing has no impressions. */
listingOverviews.get('/v1/listing-performance/buyer-search-recommendation', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.query('listingId'))
  if (!listing) return listingNotFound(c)
  const slots = [
    { dayOfWeek: 'SATURDAY', startTime: '10:00', endTime: '12:00' },
    { dayOfWeek: 'SUNDAY', startTime: '19:00', endTime: '21:00' },
    { dayOfWeek: 'WEDNESDAY', startTime: '20:00', endTime: '22:00' }
  ]
  return c.json({
    data: { slots: listing.statistics.impressions > 0 ? slots : [] }
  } satisfies BuyerSearchRecommendation)
})

/** Returns listings of the same type and size in the same place for comparison, and the price that they suggest. */
listingOverviews.get('/v1/listing-insights/similar-listings', c => {
  const { world, agent, clock } = c.var
  const { listingId, dateRange = '60', includePSFData } = c.req.query()
  const listing = ownListing(world, agent, listingId)
  if (!listing) return listingNotFound(c)
  const similar = world.listings.where(
    each =>
      each.id !== listing.id &&
      each.status === 'ACT' &&
      each.type === listing.type &&
      each.placeId === listing.placeId &&
      each.bedrooms === listing.bedrooms
  )
  const range = (values: number[]) =>
    values.length > 0 ? [Math.min(...values), Math.max(...values), median(values)] : [0, 0, 0]
  const [minPrice = 0, maxPrice = 0, medianPrice = 0] = range(similar.map(({ price }) => price))
  const unitPrices =
    includePSFData === 'true' ? similar.map(({ price, floorArea }) => Math.round(price / floorArea)) : []
  const [minPsf = 0, maxPsf = 0, medianPsf = 0] = range(unitPrices)
  const comparedToSimilar = (name: 'views' | 'impressions') => {
    const average = similar.reduce((sum, { statistics }) => sum + statistics[name], 0) / similar.length
    return `${average > 0 ? Math.round((listing.statistics[name] / average - 1) * 100) : 0}%`
  }
  return c.json({
    listingId: String(listing.id),
    timePeriod: `${dateRange} days`,
    viewPerformance: comparedToSimilar('views'),
    impressionPerformance: comparedToSimilar('impressions'),
    similarListingCount: similar.length,
    similarListings: {
      minPrice,
      maxPrice,
      medianPrice,
      similarListingIds: similar.map(({ id }) => id),
      minPsf,
      maxPsf,
      medianPsf
    },
    createdDate: clock.date().toISOString(),
    level: ResolutionLevel.H3Res7
  } satisfies LpiPriceInsights & PriceInsightsRecord)
})

/**
 * Returns the factor by which an ad product increases the views or leads of similar listings. For rooms, the factor is
 * unknown.
 */
listingOverviews.post('/upsell-agent-product/insights', async c => {
  const { listingData } = await c.req.json()
  const isZephra = listingData?.upsellProduct === 'ZEPHRA'
  if (!isZephra && listingData?.upsellProduct !== 'PL')
    return errorResponse(c, 400, 'INVALID_PRODUCT', 'There is no such product')
  const bedrooms = Number(listingData.bedrooms)
  const data = {
    multiplierType: isZephra ? MultiplierType.Leads : MultiplierType.Views,
    value: bedrooms < 0 ? 0 : (isZephra ? 2.4 : 3.15) + Math.min(bedrooms, 5) / 10
  }
  return c.json({ data } satisfies MultiplierResponse)
})
