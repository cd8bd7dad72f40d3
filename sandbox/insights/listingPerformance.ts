import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import { campaignsOf } from '../campaigns/campaigns'
import type { Agent, Listing, LocalText } from '../data/types'
import type { World } from '../data/World'
import { coverUrl } from '../listings/media'
import { daysBetween, lastDays, leadsByListing, listingDays, sumOf } from './listingDays'
import { localDay } from './localDay'

/**
 * Returns the agent's posted listings that match the query, in the requested order, with their figures for the period.
 */
export function listingPerformance(
  world: World,
  agent: Agent,
  now: Date,
  query: Record<string, string>
): ListingPerformance[] {
  const { listingStatus, transactionType = 'ALL', propertyType = 'ALL', searchQuery = '', sortBy = 'date' } = query
  const statuses = listingStatus?.split(',')
  const days = periodOf(query, now, agent)
  const leads = leadsByListing(world.leadsOf(agent.id))
  const rows = world.listingsOf(agent.id).flatMap(listing => {
    const isCommercial = world.projects.get(listing.projectId)?.group === 'C'
    const matches =
      listing.status !== 'DRAFT' &&
      (!statuses || statuses.includes(listing.status)) &&
      (transactionType === 'ALL' || transactionType === listing.type) &&
      (propertyType === 'ALL' || (propertyType === 'COMMERCIAL') === isCommercial)
    if (!matches || !matchesPlace(world, listing, searchQuery)) return []
    const figures = sumOf(listingDays(listing, leads.get(listing.id) ?? [], days, campaignsOf(world, now, listing)))
    return [{ ...describeListing(world, listing, query.locale === 'th'), ...figures }]
  })
  return rows.sort((a, b) => compare(a, b, sortBy))
}

/** Returns whether the name of the listing's project or place contains the search text, in English or Thai. */
function matchesPlace(world: World, listing: Listing, search: string): boolean {
  if (!search) return true
  return [false, true].some(isThai => {
    const { propertyName, region = '', district = '', area = '' } = describeListing(world, listing, isThai)
    return [propertyName, region, district, area].some(text => text.toLowerCase().includes(search.toLowerCase()))
  })
}

function describeListing(world: World, listing: Listing, isThai: boolean) {
  const { id, type, price, bedrooms, floorArea, landArea, placeId, firstPosted, country } = listing
  const project = world.projects.get(listing.projectId)
  const textIn = (text?: LocalText) => (isThai && text?.th) || text?.en
  const place = (...levels: ('region' | 'state' | 'district' | 'city' | 'township' | 'estate')[]) =>
    textIn(levels.map(level => world.placeOfLevel(placeId, level)).find(Boolean)?.name)
  return {
    listingId: String(id),
    propertyName: textIn(listing.title) ?? '',
    transactionType: type,
    listedDate: firstPosted && localDay(firstPosted, country),
    price,
    coverImageUrl: coverUrl(world, listing),
    region: place('region', 'state'),
    district: place('district', 'city'),
    area: place('estate', 'township'),
    propertyType: textIn(project?.typeName) ?? '',
    bedrooms,
    propertySize: floorArea,
    // Thai land is stored in square wah, but returned in square metres, like floor areas.
    landSize: landArea && (country === 'th' ? landArea * 4 : landArea)
  }
}

/** Returns the requested dates. A period such as "30d" ends today. */
function periodOf({ dateRange, rangeFilter, fromDate, toDate }: Record<string, string>, now: Date, agent: Agent) {
  if (fromDate && toDate) return daysBetween(fromDate, toDate)
  return lastDays(Number.parseInt(dateRange ?? rangeFilter ?? '30', 10), now, agent.country)
}

function compare(a: ListingPerformance, b: ListingPerformance, key: string): number {
  if (key === 'impressions' || key === 'views' || key === 'leads') return b[key] - a[key]
  return (b.listedDate ?? '').localeCompare(a.listedDate ?? '')
}
