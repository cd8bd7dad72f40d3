import type { PriorityKey } from '@kvo/stores/ad-products/campaignConfig'
import type { PromoteStatusCode, PromoteTerminatedReason } from '@kvo/stores/ad-products/campaignTerms'
import { Table } from '../data/Table'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import { localDay } from '../insights/localDay'
import { perWorld } from '../perWorld'

const dayLength = 86_400_000

/** What makes a listing appear more often, for a daily budget. Days are those of the country, "2026-06-15". */
export interface Campaign {
  id: number
  listingId: number
  agentId: number
  statusCode: PromoteStatusCode
  terminatedReason?: PromoteTerminatedReason
  priority: PriorityKey
  /** In credits, for one day. */
  budget: number
  currency: 'ad' | 'prime'
  startDate: string
  /** The last day. */
  endDate: string
  /** When it has ended before its time. */
  stopDate?: string
  /** It runs on as soon as there are credits. */
  isWaiting?: true
}

export const dayAfter = (day: string, count: number): string =>
  new Date(Date.parse(day) + count * dayLength).toISOString().slice(0, 10)

/** In days, the first and the last included. */
export const durationOf = ({ startDate, endDate }: Campaign): number =>
  (Date.parse(endDate) - Date.parse(startDate)) / dayLength + 1

export const lastDayOf = ({ stopDate, endDate }: Campaign): string => stopDate ?? endDate

type Sample = Partial<Campaign> & { from: number; to: number }

/** Of a listing that is promoted: what it had before, as the first and the last day before today. */
const past: Sample[] = [
  { from: 20, to: 14, statusCode: 'completed' },
  { from: 30, to: 24, statusCode: 'stopped', priority: 'low' },
  { from: 40, to: 34, statusCode: 'terminated', terminatedReason: 'insufficientBalance', priority: 'highest' },
  { from: 50, to: 44, statusCode: 'terminated', terminatedReason: 'listingChanged' },
  { from: 60, to: 54, statusCode: 'terminated', terminatedReason: 'listingDeactivated', priority: 'medium' },
  { from: 70, to: 64, statusCode: 'terminated', terminatedReason: 'listingExpired' },
  { from: -3, to: -9, statusCode: 'draft' }
]

/** An agent's active listings, by their place: one campaign runs, one ends soon, and one waits for credits. */
const running: [place: number, samples: Sample[]][] = [
  [0, [{ from: 18, to: 14, statusCode: 'completed' }]],
  [3, [{ from: 4, to: -9, statusCode: 'active' }, ...past]],
  [4, [{ from: 5, to: -1, statusCode: 'active', priority: 'highest' }]],
  [5, [{ from: 3, to: -5, statusCode: 'active', isWaiting: true }]]
]

export const campaigns = perWorld(world => {
  const table = new Table<Campaign>()
  for (const agent of world.agents.where(({ market }) => market === 'sg')) {
    const active = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
    if (active.length < 6) continue
    const today = localDay(world.started, agent.country)
    for (const [place, samples] of running) {
      for (const { from, to, ...sample } of samples) {
        const hasStopped = sample.statusCode === 'stopped' || sample.statusCode === 'terminated'
        table.add({
          id: 7000 + table.size,
          listingId: active[place]!.id,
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

/** Campaigns end with their last day, and with their listing. */
function bringUpToDate(world: World, campaign: Campaign, today: string): Campaign {
  if (campaign.statusCode !== 'active') return campaign
  const status = world.listings.get(campaign.listingId)?.status
  if (campaign.endDate < today) campaign.statusCode = 'completed'
  else if (status !== 'ACT') {
    const terminatedReason = status === 'EXP' ? 'listingExpired' : 'listingDeactivated'
    Object.assign(campaign, { statusCode: 'terminated', terminatedReason, stopDate: today })
  }
  return campaign
}

export const campaignsWhere = (world: World, now: Date, isWanted: (campaign: Campaign) => boolean): Campaign[] =>
  campaigns(world)
    .where(isWanted)
    .map(each => bringUpToDate(world, each, localDay(now, 'sg')))

/** The newest first. */
export const campaignsOf = (world: World, now: Date, { id }: Pick<Listing, 'id'>): Campaign[] =>
  campaignsWhere(world, now, ({ listingId }) => listingId === id).sort((a, b) => b.startDate.localeCompare(a.startDate))

export const runningCampaign = (world: World, now: Date, listing: Pick<Listing, 'id'>): Campaign | undefined =>
  campaignsOf(world, now, listing).find(({ statusCode }) => statusCode === 'active')

/** The campaign that showed the listing on that day. */
export const campaignOn = (found: Campaign[], day: string): Campaign | undefined =>
  found.find(
    campaign =>
      campaign.statusCode !== 'draft' && !campaign.isWaiting && campaign.startDate <= day && day <= lastDayOf(campaign)
  )

export const priorities: PriorityKey[] = ['low', 'medium', 'high', 'highest']

/** How often buyers are expected to see the listing in a day. */
export const appearancesFor = (priority: PriorityKey): number => 500 * (priorities.indexOf(priority) + 1)

/** For one day. More brings more appearances. */
export const suggestedBudget = ({ type }: Listing) => (type === 'SALE' ? 12 : 8)

/** How often the campaign is expected to show the listing in a day. */
export const expectedOf = ({ priority, budget }: Campaign, listing: Listing): number =>
  Math.round((appearancesFor(priority) * budget) / suggestedBudget(listing))

/** How often it did on one of its days. */
export const appearancesOn = (campaign: Campaign, listing: Listing, day: string): number =>
  campaign.isWaiting
    ? 0
    : Math.round(expectedOf(campaign, listing) * (1 + Math.sin(Date.parse(day) / dayLength + campaign.id) / 4))

export const budgetRange = { ad: { min: 5, max: 60 }, prime: { min: 2, max: 30 } }

/** Takes the credits of one day, or nothing when they do not reach. */
export function payDay({ credits }: Agent, currency: Campaign['currency'], budget: number): boolean {
  const name = currency === 'ad' ? 'adCredit' : 'primeCredit'
  if (credits[name] < budget) return false
  credits[name] -= budget
  return true
}
