import type { PriorityKey } from '@kvo/stores/ad-products/campaignConfig'
import type { PromoteStatusCode, PromoteTerminatedReason } from '@kvo/stores/ad-products/campaignTerms'
import { createPerWorld } from '../createPerWorld'
import { Table } from '../data/Table'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import { localDay } from '../insights/localDay'

const dayLength = 86_400_000

/** A campaign that promotes a listing for a daily budget. Days are local dates, such as "2026-06-15". */
export interface Campaign {
  id: number
  listingId: number
  agentId: number
  statusCode: PromoteStatusCode
  terminatedReason?: PromoteTerminatedReason
  priority: PriorityKey
  /** Credits per day. */
  budget: number
  currency: 'ad' | 'prime'
  startDate: string
  /** The last planned day. */
  endDate: string
  /** The last day of a campaign that has ended early. */
  stopDate?: string
  /** Whether the campaign is paused until there are enough credits. */
  isWaiting?: true
}

export const dayAfter = (day: string, count: number): string =>
  new Date(Date.parse(day) + count * dayLength).toISOString().slice(0, 10)

/** Number of days, including the first and the last. */
export const durationOf = ({ startDate, endDate }: Campaign): number =>
  (Date.parse(endDate) - Date.parse(startDate)) / dayLength + 1

export const lastDayOf = ({ stopDate, endDate }: Campaign): string => stopDate ?? endDate

type Sample = Partial<Campaign> & { from: number; to: number }

/** Previous campaigns of a sample listing. `from` and `to` are days before today. */
const past: Sample[] = [
  { from: 20, to: 14, statusCode: 'completed' },
  { from: 30, to: 24, statusCode: 'stopped', priority: 'low' },
  { from: 40, to: 34, statusCode: 'terminated', terminatedReason: 'insufficientBalance', priority: 'highest' },
  { from: 50, to: 44, statusCode: 'terminated', terminatedReason: 'listingChanged' },
  { from: 60, to: 54, statusCode: 'terminated', terminatedReason: 'listingDeactivated', priority: 'medium' },
  { from: 70, to: 64, statusCode: 'terminated', terminatedReason: 'listingExpired' },
  { from: -3, to: -9, statusCode: 'draft' }
]

/**
 * Sample campaigns by index of the active listing that they promote. One is running, one ends soon, and one waits for
 * credits.
 */
const running: [position: number, samples: Sample[]][] = [
  [0, [{ from: 18, to: 14, statusCode: 'completed' }]],
  [3, [{ from: 4, to: -9, statusCode: 'active' }, ...past]],
  [4, [{ from: 5, to: -1, statusCode: 'active', priority: 'highest' }]],
  [5, [{ from: 3, to: -5, statusCode: 'active', isWaiting: true }]]
]

export const campaigns = createPerWorld(world => {
  const table = new Table<Campaign>()
  for (const agent of world.agents.where(({ market }) => market === 'sg')) {
    const active = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
    if (active.length < 6) continue
    const today = localDay(world.started, agent.country)
    for (const [position, samples] of running) {
      for (const { from, to, ...sample } of samples) {
        const hasStopped = sample.statusCode === 'stopped' || sample.statusCode === 'terminated'
        table.add({
          id: 7000 + table.size,
          listingId: active[position]!.id,
          agentId: agent.id,
          statusCode: 'active',
          priority: 'high',
          budget: 12,
          currency: 'ad',
          startDate: dayAfter(today, -from),
          endDate: dayAfter(today, hasStopped ? 3 - to : -to),
          ...(hasStopped && { stopDate: dayAfter(today, -to) }),
          ...sample
        })
      }
    }
  }
  return table
})

/** Ends campaigns whose last day has passed, or whose listing is no longer active. */
function updateStatus(world: World, campaign: Campaign, today: string): Campaign {
  if (campaign.statusCode !== 'active') return campaign
  const status = world.listings.get(campaign.listingId)?.status
  if (campaign.endDate < today) campaign.statusCode = 'completed'
  else if (status !== 'ACT') {
    const terminatedReason = status === 'EXP' ? 'listingExpired' : 'listingDeactivated'
    Object.assign(campaign, { statusCode: 'terminated', terminatedReason, stopDate: today })
  }
  return campaign
}

export const campaignsWhere = (world: World, now: Date, matches: (campaign: Campaign) => boolean): Campaign[] =>
  campaigns(world)
    .where(matches)
    .map(each => updateStatus(world, each, localDay(now, 'sg')))

/** Returns a listing's campaigns, newest first. */
export const campaignsOf = (world: World, now: Date, { id }: Pick<Listing, 'id'>): Campaign[] =>
  campaignsWhere(world, now, ({ listingId }) => listingId === id).sort((a, b) => b.startDate.localeCompare(a.startDate))

export const runningCampaign = (world: World, now: Date, listing: Pick<Listing, 'id'>): Campaign | undefined =>
  campaignsOf(world, now, listing).find(({ statusCode }) => statusCode === 'active')

/** Returns the campaign that promoted the listing on that day. */
export const campaignOn = (found: Campaign[], day: string): Campaign | undefined =>
  found.find(
    campaign =>
      campaign.statusCode !== 'draft' && !campaign.isWaiting && campaign.startDate <= day && day <= lastDayOf(campaign)
  )

export const priorities: PriorityKey[] = ['low', 'medium', 'high', 'highest']

/** Expected impressions per day. */
export const appearancesFor = (priority: PriorityKey): number => 500 * (priorities.indexOf(priority) + 1)

/** Credits per day. A higher budget leads to more impressions. */
export const suggestedBudget = ({ type }: Listing) => (type === 'SALE' ? 12 : 8)

/** Expected impressions per day with the campaign's budget. */
export const expectedAppearances = ({ priority, budget }: Campaign, listing: Listing): number =>
  Math.round((appearancesFor(priority) * budget) / suggestedBudget(listing))

/** Actual impressions on one of the campaign's days. */
export const appearancesOn = (campaign: Campaign, listing: Listing, day: string): number =>
  campaign.isWaiting
    ? 0
    : Math.round(expectedAppearances(campaign, listing) * (1 + Math.sin(Date.parse(day) / dayLength + campaign.id) / 4))

export const budgetRange = { ad: { min: 5, max: 60 }, prime: { min: 2, max: 30 } }

/** Deducts the credits for one day. Returns false, and deducts nothing, if there aren't enough. */
export function payForDay({ credits }: Agent, currency: Campaign['currency'], budget: number): boolean {
  const name = currency === 'ad' ? 'adCredit' : 'primeCredit'
  if (credits[name] < budget) return false
  credits[name] -= budget
  return true
}
