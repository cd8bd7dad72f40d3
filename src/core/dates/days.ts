import { dayjs } from './dayjs'
import { toMarketTime } from './marketClock'
import { type DateValue, isDay, readDate } from './readDate'

/** Formats the local date for services, such as "2026-01-05". Returns an empty string for an invalid date. */
export const toDay = (value: DateValue | null | undefined): string =>
  typeof value === 'string' && isDay(value) ? value : (readDate(value)?.format('YYYY-MM-DD') ?? '')

const dayLength = 24 * 60 * 60 * 1000

/** All dates from the first to the last, inclusive. */
export function daysBetween(first: DateValue, last: DateValue): string[] {
  // Count in UTC, where every day is 24 hours long.
  const [start, end] = [Date.parse(toDay(first)), Date.parse(toDay(last))]
  const days: string[] = []
  for (let time = start; time <= end; time += dayLength) days.push(new Date(time).toISOString().slice(0, 10))
  return days
}

/** The last `count` days up to today. Like the services, uses the market's time zone. */
export function lastDays(count: number): string[] {
  const today = toMarketTime(dayjs())
  return daysBetween(today.subtract(count - 1, 'day'), today)
}
