import { appearancesOn, type Campaign, campaignOn, campaignsOf } from '../campaigns/campaigns'
import type { Country, Lead, Listing } from '../data/types'
import type { World } from '../data/World'
import { priceChangesOf } from '../listings/priceHistory'
import { localDay } from './localDay'

const dayLength = 86_400_000

export interface Figures {
  impressions: number
  views: number
  leads: number
}

/** Returns every day from the first to the last. */
export function daysBetween(first: string, last: string): string[] {
  const count = Math.round((Date.parse(last) - Date.parse(first)) / dayLength) + 1
  return Array.from({ length: Math.max(0, count || 0) }, (_, index) =>
    new Date(Date.parse(first) + index * dayLength).toISOString().slice(0, 10)
  )
}

/** Returns the last `count` days, including today. */
export function lastDays(count: number, now: Date, country: Country): string[] {
  const today = localDay(now, country)
  return daysBetween(new Date(Date.parse(today) - (count - 1) * dayLength).toISOString().slice(0, 10), today)
}

export function leadsByListing(leads: Lead[]): Map<number, Lead[]> {
  const found = new Map<number, Lead[]>()
  for (const lead of leads) {
    if (lead.listingId) found.set(lead.listingId, [...(found.get(lead.listingId) ?? []), lead])
  }
  return found
}

/** Click-through rate of promoted listings in search results. */
const viewRate = 0.02

/** Returns a listing's daily statistics, such as views and leads. Lists, cards and charts all use them. */
export function listingDays(
  listing: Listing,
  leads: Lead[],
  days: string[],
  campaigns: Campaign[]
): (Figures & { date: string })[] {
  const { impressions, views } = listing.statistics
  const leadCounts = new Map<string, number>()
  for (const { created } of leads) {
    const day = localDay(created, listing.country)
    leadCounts.set(day, (leadCounts.get(day) ?? 0) + 1)
  }
  const begin = localDay(listing.firstPosted ?? listing.created, listing.country)
  return days.map(date => {
    // Vary the figures from day to day, but return the same figures for the same day every time.
    const share = date < begin ? 0 : (1 + Math.sin(Date.parse(date) / dayLength / 5 + listing.id) / 2) / 30
    const campaign = campaignOn(campaigns, date)
    const promoted = campaign ? appearancesOn(campaign, listing, date) : 0
    return {
      date,
      impressions: Math.round(impressions * share) + promoted,
      views: Math.round(views * share + promoted * viewRate),
      leads: leadCounts.get(date) ?? 0
    }
  })
}

export function sumOf(days: Figures[]): Figures {
  const sum = { impressions: 0, views: 0, leads: 0 }
  for (const { impressions, views, leads } of days) {
    sum.impressions += impressions
    sum.views += views
    sum.leads += leads
  }
  return sum
}

const flags: Record<string, string> = {
  'boost-v2': 'boost',
  'ranked-spotlight': 'featured',
  spotlight: 'featured',
  zephra: 'zephra',
  'zephra-pro': 'zephraPro'
}

/** Past ad products of the agent's first listing. `from` and `to` are days before today. */
const pastProducts: [flag: string, from: number, to: number][] = [
  ['zephra', 27, 23],
  ['zephraPro', 21, 19],
  ['featured', 13, 12],
  ['boost', 11, 9],
  ['plumora', 6, 4],
  ['repost', 3, 3]
]

/** Whether this is the agent's first active listing. New listings don't count, because they have no history yet. */
const isFirst = (world: World, now: Date, listing: Listing) =>
  world.listingsOf(listing.agentId).find(({ status }) => status === 'ACT') === listing &&
  Date.parse(listing.created) < now.getTime() - 30 * dayLength

/** Returns the ad products that ran on each day, as flags. */
export function productsOn(world: World, now: Date, listing: Listing, days: string[]): Record<string, true>[] {
  const { country, products, lastPosted, firstPosted } = listing
  const runs = products.map(({ code, starts, ends }) => [
    flags[code],
    localDay(starts, country),
    localDay(ends, country)
  ])
  if (lastPosted && lastPosted !== firstPosted) {
    runs.push(['repost', localDay(lastPosted, country), localDay(lastPosted, country)])
  }
  if (isFirst(world, now, listing)) {
    const past = lastDays(30, now, country)
    runs.push(...pastProducts.map(([flag, from, to]) => [flag, past.at(-1 - from)!, past.at(-1 - to)!]))
  }
  const campaigns = campaignsOf(world, now, listing)
  return days.map(day =>
    Object.fromEntries([
      ...runs.flatMap(([flag, from = '', to = '']) => (flag && from <= day && day <= to ? [[flag, true]] : [])),
      ...(campaignOn(campaigns, day) ? [['promoted', true]] : [])
    ])
  )
}

/** Returns a listing's price changes. The agent's first listing also got cheaper two weeks ago and one week ago. */
export function priceChanges(world: World, now: Date, listing: Listing) {
  const own = priceChangesOf(world, listing)
  if (!isFirst(world, now, listing)) return own
  const price = own[0]?.oldPrice || listing.price
  const past = lastDays(30, now, listing.country)
  const [before, between] = [1.08, 1.03].map(factor => Math.round((price * factor) / 10) * 10) as [number, number]
  return [
    { date: past.at(-16)!, oldPrice: before, newPrice: between },
    { date: past.at(-8)!, oldPrice: between, newPrice: price },
    ...own
  ]
}
