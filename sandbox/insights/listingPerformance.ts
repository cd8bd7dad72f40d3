import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import type { Agent, Listing, LocalText } from '../data/types'
import type { World } from '../data/World'
import { coverOf } from '../listings/media'

const day = 24 * 3600 * 1000

/** The agent's posted listings that the query asks for, in its order, with what each brought in over the period. */
export function listingPerformance(world: World, agent: Agent, query: Record<string, string>): ListingPerformance[] {
  const { listingStatus, transactionType = 'ALL', propertyType = 'ALL', searchQuery = '', sortBy = 'date' } = query
  const statuses = listingStatus?.split(',')
  const share = daysOf(query) / 30
  const rows = world.listingsOf(agent.id).flatMap(listing => {
    const isCommercial = world.projects.get(listing.projectId)?.group === 'C'
    const isWanted =
      listing.status !== 'DRAFT' &&
      (!statuses || statuses.includes(listing.status)) &&
      (transactionType === 'ALL' || transactionType === listing.type) &&
      (propertyType === 'ALL' || (propertyType === 'COMMERCIAL') === isCommercial)
    return isWanted ? [rowOf(world, listing, share, query.locale === 'th')] : []
  })
  const wanted = searchQuery.toLowerCase()
  return rows
    .filter(({ propertyName, region = '', district = '', area = '' }) =>
      [propertyName, region, district, area].some(text => text.toLowerCase().includes(wanted))
    )
    .sort((a, b) => compare(a, b, sortBy))
}

function rowOf(world: World, listing: Listing, share: number, isThai: boolean): ListingPerformance {
  const { id, type, price, bedrooms, floorArea, landArea, placeId, statistics, firstPosted } = listing
  const project = world.projects.get(listing.projectId)
  const read = (text?: LocalText) => (isThai && text?.th) || text?.en
  const place = (...levels: ('region' | 'state' | 'district' | 'city' | 'township' | 'estate')[]) =>
    read(levels.map(level => world.placeOfLevel(placeId, level)).find(Boolean)?.name)
  return {
    listingId: String(id),
    propertyName: read(listing.title) ?? '',
    transactionType: type,
    listedDate: firstPosted?.slice(0, 10),
    price,
    coverImageUrl: coverOf(listing)?.thumbnailUrl,
    impressions: Math.round(statistics.impressions * share),
    views: Math.round(statistics.views * share),
    leads: Math.round(statistics.leads * share),
    region: place('region', 'state'),
    district: place('district', 'city'),
    area: place('estate', 'township'),
    propertyType: read(project?.typeName) ?? '',
    bedrooms,
    propertySize: floorArea,
    landSize: landArea
  }
}

/** The length of the period: named, such as "30d", or from one day to another. */
function daysOf({ dateRange, rangeFilter, fromDate, toDate }: Record<string, string>): number {
  if (!fromDate || !toDate) return Number.parseInt(dateRange ?? rangeFilter ?? '30', 10)
  return Math.max(0, (Date.parse(toDate) - Date.parse(fromDate)) / day + 1)
}

function compare(a: ListingPerformance, b: ListingPerformance, key: string): number {
  if (key === 'impressions' || key === 'views' || key === 'leads') return b[key] - a[key]
  return (b.listedDate ?? '').localeCompare(a.listedDate ?? '')
}
