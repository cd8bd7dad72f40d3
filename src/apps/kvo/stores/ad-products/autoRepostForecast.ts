import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { type DateValue, readDate } from '@core/dates/readDate'
import type { Schedule } from '../../base/dates/autoRepost'

interface Plan {
  schedules: readonly Schedule[]
  startDate: DateValue
  endDate: DateValue
}

const timesOf = (schedules: readonly Schedule[], weekday: number): string[] =>
  schedules.flatMap(({ days, times }) => (days.includes(weekday) ? times : []))

/** Returns how many of a weekday's scheduled reposts are later than `now`, and what they cost. */
export function getChargeForTodayAfterProcessingDate(
  schedules: readonly Schedule[],
  weekday: number,
  now: Dayjs,
  charge: number
): { totalCharge: number; totalCount: number } {
  const left = timesOf(schedules, weekday).filter(time => {
    const [hours, minutes] = time.split(':').map(Number)
    return now.startOf('day').hour(hours!).minute(minutes!).isAfter(now)
  })
  return { totalCharge: left.length * charge, totalCount: left.length }
}

/** Returns how often an auto-repost will repost the listing, and for how many credits. `interval` is in days. */
export function getForecastedCreditsUsageByListing(
  charge: number,
  { schedules, startDate, endDate }: Plan,
  isEditing = false,
  interval?: number | null
): { cost: number; count: number } {
  const start = dayjs(startDate)
  const end = dayjs(endDate)
  if (interval) {
    const count = Math.max(0, Math.floor(Math.floor(end.diff(start, 'day', true)) / interval))
    return { cost: count * charge, count }
  }
  const now = dayjs()
  let count = 0
  let day = isEditing || !start.isSame(now, 'day') ? start : now
  while (day.valueOf() <= end.valueOf()) {
    const isFirst = day.isSame(start, 'day')
    count += isFirst
      ? getChargeForTodayAfterProcessingDate(schedules, day.day(), day, charge).totalCount
      : timesOf(schedules, day.day()).length
    day = day.add(1, 'day')
  }
  return { cost: count * charge, count }
}

/** Returns when a listing that is reposted every `interval` days is reposted next. Undefined after the last repost. */
export function getNextRecurringRepostDate(start: DateValue, end: DateValue, interval: number): Date | undefined {
  const [first, last, now] = [readDate(start), readDate(end), dayjs()]
  if (!first || !last || !(interval > 0)) return undefined
  const passed = Math.max(0, Math.floor(now.diff(first, 'day', true) / interval))
  const next = first.add((passed + 1) * interval, 'day')
  return next.isAfter(last) ? undefined : next.toDate()
}
