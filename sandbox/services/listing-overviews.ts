import type { ListingPerformanceOverview } from '@kvo/features/listing-performance/ListingPerformanceOverview'
import { ownListing } from '../listings/posting'
import { refuse, service } from '../service'

const day = 86_400_000

/** What one listing has brought in, day by day. */
export const listingOverviews = service()

listingOverviews.get('/v2/listing-performance/overview', c => {
  const { world, agent } = c.var
  const { listing_id, start_date = '', end_date = '' } = c.req.query()
  const listing = ownListing(world, agent, listing_id)
  if (!listing) return refuse(c, 404, 'LISTING_NOT_FOUND', 'The agent has no such listing')
  const days = Math.round((Date.parse(end_date) - Date.parse(start_date)) / day) + 1
  if (!(days > 0 && days <= 400)) return refuse(c, 400, 'INVALID_RANGE', 'The days cannot be read')

  const { impressions, views } = listing.statistics
  const leads = world.leads.where(({ listingId }) => listingId === listing.id)
  const trendData = Array.from({ length: days }, (_, index) => {
    const time = Date.parse(start_date) + index * day
    const date = new Date(time).toISOString().slice(0, 10)
    // Some days are better than others, and always the same ones.
    const share = (1 + Math.sin(time / day / 5 + listing.id) / 2) / 30
    return {
      date,
      impressions: Math.round(impressions * share),
      views: Math.round(views * share),
      leads: leads.filter(({ created }) => created.startsWith(date)).length
    }
  })
  const total = (name: 'impressions' | 'views' | 'leads') => trendData.reduce((sum, each) => sum + each[name], 0)
  return c.json({
    overview: {
      totalImpressions: total('impressions'),
      totalViews: total('views'),
      totalLeads: total('leads'),
      dateRange: { startDate: start_date, endDate: end_date },
      trendData
    } satisfies ListingPerformanceOverview
  })
})
