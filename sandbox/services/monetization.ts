import type { CampaignReport } from '@kvo/features/campaigns/CampaignReportService'
import type { CampaignConfigResponse, CampaignSettings } from '@kvo/stores/ad-products/campaignConfig'
import type { CampaignStatusResponse } from '@kvo/stores/ad-products/campaignStatus'
import { CAMPAIGN_EXPIRING_THRESHOLD, MAX_DURATION, MIN_DURATION } from '@kvo/stores/ad-products/campaignTerms'
import type { Context } from 'hono'
import { isOwnAccount } from '../auth/isOwnAccount'
import {
  appearancesFor,
  appearancesOn,
  budgetRange,
  type Campaign,
  campaigns,
  campaignsOf,
  campaignsWhere,
  dayAfter,
  durationOf,
  expectedAppearances,
  lastDayOf,
  payForDay,
  priorities,
  runningCampaign,
  suggestedBudget
} from '../campaigns/campaigns'
import type { Listing } from '../data/types'
import { daysBetween } from '../insights/listingDays'
import { localDay } from '../insights/localDay'
import { ownListing } from '../listings/posting'
import { bookingErrors } from '../listings/products'
import { errorResponse, listingNotFound, type SignedInEnv, service } from '../service'
import { hasFeature } from './sf2'

type Request = Context<SignedInEnv>

export const monetization = service()

monetization.use('/v1/promote/:agentId/*', async (c, next) => {
  if (!isOwnAccount(c.var.agent, c.req.param('agentId')))
    return errorResponse(c, 403, 'FORBIDDEN', 'This is another agent')
  await next()
})

const requestedListing = (c: Request) => ownListing(c.var.world, c.var.agent, c.req.query('listingId'))
const today = (c: Request) => localDay(c.var.clock.date(), c.var.agent.country)

monetization.get('/v1/promote/:agentId/campaignConfig', c => {
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  const price = suggestedBudget(listing)
  return c.json({
    defaults: { cpm: price, priority: 'medium', duration: 7 },
    priorities: priorities.map((key, index) => {
      const own = price * (index + 1)
      return { key, price: own, promo: own / 2, dailyAppearanceSearch: appearancesFor(key) }
    }),
    budgets: budgetRange
  } satisfies CampaignConfigResponse)
})

monetization.get('/v1/promote/:agentId/listingStatuses', c => {
  const { world, agent, clock } = c.var
  const running = campaignsWhere(world, clock.date(), ({ agentId }) => agentId === agent.id).filter(
    ({ statusCode }) => statusCode === 'active'
  )
  const soon = dayAfter(today(c), CAMPAIGN_EXPIRING_THRESHOLD)
  return c.json(
    running.map(({ id, listingId, endDate, isWaiting = false }): CampaignStatusResponse => {
      const expiring = !isWaiting && endDate < soon
      return {
        listingId,
        campaign: { id, stopDate: endDate },
        active: !isWaiting,
        insufficientCredits: isWaiting,
        expiring
      }
    })
  )
})

/** Returns an error response if the settings are out of range. */
function settingsError(c: Request, { budget, priority, duration }: CampaignSettings, currency: Campaign['currency']) {
  const { min, max } = budgetRange[currency]
  const isValid =
    budget >= min &&
    budget <= max &&
    duration >= MIN_DURATION &&
    duration <= MAX_DURATION &&
    priorities.some(key => key === priority)
  return isValid
    ? undefined
    : errorResponse(c, 422, 'INVALID_CAMPAIGN', 'Budget, priority or duration are out of range')
}

/** Returns the error for insufficient credits, with the same error code as when booking an ad product. */
const noCredits = (c: Request) =>
  c.json({ status: bookingErrors.noCredits, statusDescription: 'There aren’t enough credits for a day' }, 422)

const currencyOf = (c: Request): Campaign['currency'] =>
  hasFeature(c.var.world, c.var.agent, 'promoted-listing-adcredits') ? 'ad' : 'prime'

monetization.post('/v1/promote/:agentId/campaign', async c => {
  const { world, agent, clock } = c.var
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  const settings = (await c.req.json()) as CampaignSettings
  const currency = currencyOf(c)
  const error = settingsError(c, settings, currency)
  if (error) return error
  if (listing.status !== 'ACT' || runningCampaign(world, clock.date(), listing)) return c.json(false)
  if (!payForDay(agent, currency, settings.budget)) return noCredits(c)
  const { budget, duration } = settings
  const startDate = today(c)
  const { id } = campaigns(world).add({
    id: Math.max(7000, campaigns(world).nextId()),
    listingId: listing.id,
    agentId: agent.id,
    statusCode: 'active',
    priority: settings.priority as Campaign['priority'],
    budget,
    currency,
    startDate,
    endDate: dayAfter(startDate, duration - 1)
  })
  return c.json({ id })
})

/** Updates a campaign. The duration counts from the first day, and the campaign can't end before today. */
monetization.post('/v1/promote/:agentId/editCampaign', async c => {
  const { world, clock } = c.var
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  const campaign = runningCampaign(world, clock.date(), listing)
  if (!campaign) return c.json(false)
  const settings = (await c.req.json()) as CampaignSettings
  const error = settingsError(c, settings, campaign.currency)
  if (error) return error
  const endDate = dayAfter(campaign.startDate, settings.duration - 1)
  Object.assign(campaign, {
    budget: settings.budget,
    priority: settings.priority,
    endDate: [endDate, today(c)].sort().at(-1)
  })
  return c.json({ id: campaign.id })
})

monetization.get('/v1/promote/:agentId/campaignReports', c => {
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  return c.json(campaignsOf(c.var.world, c.var.clock.date(), listing).map(each => reportOf(each, listing, today(c))))
})

function reportOf(campaign: Campaign, listing: Listing, now: string): CampaignReport {
  const { id, listingId, statusCode, priority, budget, currency, startDate, endDate, stopDate } = campaign
  const last = lastDayOf(campaign)
  const days = statusCode === 'draft' ? [] : daysBetween(startDate, last < now ? last : now)
  return {
    campaignId: id,
    listingId,
    startDate,
    endDate,
    stopDate,
    statusCode,
    terminatedReason: campaign.terminatedReason,
    priority,
    budget,
    duration: durationOf(campaign),
    currency,
    // Days on which the listing wasn't shown are free.
    costs: campaign.isWaiting ? [] : days.map(dateTime => ({ dateTime, cost: budget })),
    appearances: days.map((day, index) => ({
      daySequenceNumber: index + 1,
      value: appearancesOn(campaign, listing, day)
    })),
    expectedAppearances: expectedAppearances(campaign, listing)
  }
}

/** Counts the promoted active listings of the same type in the same place. */
monetization.get('/v1/promote/:agentId/totalSimilarListings', c => {
  const { world, clock } = c.var
  const listing = requestedListing(c)
  if (!listing) return listingNotFound(c)
  const isSimilar = ({ listingId }: Campaign) => {
    const other = world.listings.get(listingId)
    return other !== undefined && other !== listing && other.type === listing.type && other.placeId === listing.placeId
  }
  const similar = campaignsWhere(world, clock.date(), isSimilar).filter(({ statusCode }) => statusCode === 'active')
  return c.json({ count: similar.length })
})

monetization.get('/v1/promote/activeCampaignCountByDistrict', c => {
  const { world, clock } = c.var
  const isThere = ({ listingId }: Campaign) => {
    const placeId = world.listings.get(listingId)?.placeId
    return placeId !== undefined && world.placesAbove(placeId).some(({ id }) => id === c.req.query('districtCode'))
  }
  const found = campaignsWhere(world, clock.date(), isThere).filter(({ statusCode }) => statusCode === 'active')
  return c.json({ listings: found.length, agents: new Set(found.map(({ agentId }) => agentId)).size })
})
