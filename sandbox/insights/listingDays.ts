import { appearancesOn, type Campaign, campaignOn, campaignsOf } from '../campaigns/campaigns'
import type { Country, Lead, Listing } from '../data/types'
import type { World } from '../data/World'
import { changesOf } from '../listings/priceHistory'
import { localDay } from './localDay'

const dayLength = 86_400_000

export interface Figures {
  impressions: number
  views: number
  leads: number
}

/** Every day from the first to the last. */
export function daysBetween(first: string, last: string): string[] {
  const count = Math.round((Date.parse(last) - Date.parse(first)) / dayLength) + 1
  return Array.from({ length: Math.max(0, count || 0) }, (_, index) =>
    new Date(Date.parse(first) + index * dayLength).toISOString().slice(0, 10)
  )
}

/** So many days, of which today is the last. */
export function lastDays(count: number, now: Date, country: Country): string[] {
  const today = localDay(now, country)
  return daysBetween(new Date(Date.parse(today) - (count - 1) * dayLength).toISOString().slice(0, 10), today)
}

/** The leads of each listing. */
export function leadsByListing(leads: Lead[]): Map<number, Lead[]> {
  const found = new Map<number, Lead[]>()
  for (const lead of leads) {
    if (lead.listingId) found.set(lead.listingId, [...(found.get(lead.listingId) ?? []), lead])
  }
  return found
}

/** Of all who see a promoted listing, so many open it. */
const opened = 0.02

/** What a listing has brought in on each of the days. Lists, cards and graphs all count these. */
export function listingDays(
  listing: Listing,
  leads: Lead[],
  days: string[],
  campaigns: Campaign[]
): (Figures & { date: string })[] {
  const { impressions, views } = listing.statistics
  const asked = new Map<string, number>()
  for (const { created } of leads) {
    const day = localDay(created, listing.country)
    asked.set(day, (asked.get(day) ?? 0) + 1)
  }
  const begin = localDay(listing.firstPosted ?? listing.created, listing.country)
  return days.map(date => {
    // Some days are better than others, and always the same ones.
    const share = date < begin ? 0 : (1 + Math.sin(Date.parse(date) / dayLength / 5 + listing.id) / 2) / 30
    const campaign = campaignOn(campaigns, date)
    const promoted = campaign ? appearancesOn(campaign, listing, date) : 0
    return {
      date,
      impressions: Math.round(impressions * share) + promoted,
      views: Math.round(views * share + promoted * opened),
      leads: asked.get(date) ?? 0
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

/** What the agent's first listing has had, as the first and the last day before today. */
const tried: [flag: string, from: number, to: number][] = [
  ['zephra', 27, 23],
  ['zephraPro', 21, 19],
  ['featured', 13, 12],
  ['boost', 11, 9],
  ['plumora', 6, 4],
  ['repost', 3, 3]
]

/** One that has just been posted has had nothing yet. */
const isFirst = (world: World, now: Date, listing: Listing) =>
  world.listingsOf(listing.agentId).find(({ status }) => status === 'ACT') === listing &&
  Date.parse(listing.created) < now.getTime() - 30 * dayLength

/** The ad products that ran on a day, as flags. */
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
    runs.push(...tried.map(([flag, from, to]) => [flag, past.at(-1 - from)!, past.at(-1 - to)!]))
  }
  const campaigns = campaignsOf(world, now, listing)
  return days.map(day =>
    Object.fromEntries([
      ...runs.flatMap(([flag, from = '', to = '']) => (flag && from <= day && day <= to ? [[flag, true]] : [])),
      ...(campaignOn(campaigns, day) ? [['promoted', true]] : [])
    ])
  )
}

/** What the agent has changed, and before that: their first listing became cheaper, two weeks and again a week ago. */
export function priceChanges(world: World, now: Date, listing: Listing) {
  const own = changesOf(world, listing)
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
