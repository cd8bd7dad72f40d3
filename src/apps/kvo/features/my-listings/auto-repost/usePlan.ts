import { dayjs } from '@core/dates/dayjs'
import { toMarketTime } from '@core/dates/marketClock'
import { useState } from 'react'
import { ProductTypes } from '../../../base/constants/adProducts'
import {
  convertSchedules,
  convertSelectedSchedulesToSchedules,
  createDefaultDuration,
  type Duration,
  getFocusedTabIndex,
  type SelectedSchedules,
  TIME_FORMAT,
  type Weekday
} from '../../../base/dates/autoRepost'
import { readMarketTime } from '../../../base/dates/marketTime'
import { getForecastedCreditsUsageByListing } from '../../../stores/ad-products/autoRepostForecast'
import { getProductOriginalCharge, getRepostCharge } from '../../../stores/ad-products/charges'
import { getProductFromListing } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'

/** Auto-repost schedule in the route parameters of a screen. */
export interface PlanParams {
  schedules?: SelectedSchedules
  startDate?: Date
  endDate?: Date
  /** Days between two reposts. Null or undefined if the reposts follow `schedules`. */
  recurring?: number | null
}

/** Days between two reposts, by tab. Undefined for the first tab, where the agent selects weekdays. */
const recurrences = [undefined, 14, 30]

const durationsOf = (tab: number, { startDate: start, endDate: end }: PlanParams): Record<number, Duration> => {
  const defaults = createDefaultDuration() ?? {}
  return start && end ? { ...defaults, [tab]: { start, end } } : defaults
}

const planOf = (params: PlanParams) => {
  const tab = getFocusedTabIndex(params.recurring)
  // Keep the plan's interval even if no tab offers it, because it may have been set outside the app.
  const recurring = params.recurring ?? undefined
  return { tab, recurring, schedules: params.schedules ?? {}, durations: durationsOf(tab, params) }
}

const timeOf = (date: Date) => dayjs(date).format(TIME_FORMAT)

export function withTime(schedules: SelectedSchedules, weekday: Weekday, time: Date): SelectedSchedules {
  const times = schedules[weekday]?.scheduleTimes ?? []
  // Don't add the same time twice, because both reposts would be charged.
  if (times.some(each => timeOf(each) === timeOf(time))) return schedules
  return { ...schedules, [weekday]: { scheduleTimes: [...times, time] } }
}

export function withoutTime(schedules: SelectedSchedules, weekday: Weekday, time: Date): SelectedSchedules {
  const { [weekday]: day, ...others } = schedules
  const left = (day?.scheduleTimes ?? []).filter(each => timeOf(each) !== timeOf(time))
  return left.length > 0 ? { ...schedules, [weekday]: { scheduleTimes: left } } : others
}

/**
 * Keeps the state of the auto-repost that the agent is setting up. Each tab (weekdays, every 14 days, every 30 days)
 * has its own start and end date.
 */
export function usePlan(params: PlanParams) {
  const [{ tab, recurring, schedules, durations }, setPlan] = useState(() => planOf(params))
  const change = (changes: Partial<ReturnType<typeof planOf>>) => setPlan(plan => ({ ...plan, ...changes }))
  return {
    tab,
    schedules,
    duration: durations[tab] as Duration | undefined,
    recurring,
    setTab: (index: number) => change({ tab: index, recurring: recurrences[index] }),
    setDuration: (duration: Duration) => change({ durations: { ...durations, [tab]: duration } }),
    setSchedules: (changed: SelectedSchedules) => change({ schedules: changed }),
    /** Applies a plan that the agent has changed on another screen. */
    applyParams: (other: PlanParams) =>
      setPlan(plan => {
        const newPlan = planOf(other)
        const newDuration = newPlan.durations[newPlan.tab]
        return {
          ...newPlan,
          durations: newDuration ? { ...plan.durations, [newPlan.tab]: newDuration } : plan.durations
        }
      })
  }
}

export type Plan = ReturnType<typeof usePlan>

export const autoRepostOf = ({ products }: Pick<Listing, 'products'>) =>
  getProductFromListing(products, ProductTypes.AutoRepost)

const dayOf = (time: string | null | undefined) => {
  const moment = readMarketTime(time)
  return moment && toMarketTime(moment).toDate()
}

/** Returns the plan of the listing's current auto-repost. */
export function runningPlan(listing: Pick<Listing, 'products'>): PlanParams {
  const { schedules, startDate, endDate, recurring } = autoRepostOf(listing) ?? {}
  return {
    schedules: convertSchedules(schedules),
    startDate: dayOf(startDate),
    endDate: dayOf(endDate),
    recurring
  }
}

interface PricedPlan extends Pick<Plan, 'schedules' | 'recurring'> {
  duration: Duration | undefined
}

/** Returns a plan's remaining cost, with and without the discount, and its number of reposts. */
export function calculateCost(listing: Listing, { schedules, duration, recurring }: PricedPlan, isEditing: boolean) {
  if (!duration) return { cost: 0, aggregatedScheduleCount: 0, original: 0 }
  const times = convertSelectedSchedulesToSchedules(schedules)
  const now = new Date()
  const isRunning = isEditing && duration.start < now
  const plan = { schedules: times, startDate: isRunning && !recurring ? now : duration.start, endDate: duration.end }
  const charge = getRepostCharge(listing)
  const original = getProductOriginalCharge(listing.charges, { productType: ProductTypes.Repost }) ?? charge
  const { count: plannedCount } = getForecastedCreditsUsageByListing(charge, plan, isEditing, recurring)
  // For reposts at an interval, `plannedCount` includes past reposts, so subtract these.
  const hasFinishedReposts = isRunning && recurring
  const finishedCount = hasFinishedReposts
    ? getForecastedCreditsUsageByListing(charge, { ...plan, endDate: now }, isEditing, recurring).count
    : 0
  const count = Math.max(0, plannedCount - finishedCount)
  return { cost: count * charge, aggregatedScheduleCount: count, original: count * original }
}
