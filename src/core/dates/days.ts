import { dayjs } from './dayjs'
import { asInMarket } from './marketClock'
import { type DateValue, isDay, readDate } from './readDate'

/** The local day as services write it, "2026-01-05", or an empty text. */
export const toDay = (value: DateValue | null | undefined): string =>
  typeof value === 'string' && isDay(value) ? value : (readDate(value)?.format('YYYY-MM-DD') ?? '')

const dayLength = 24 * 60 * 60 * 1000

/** Every day from the first to the last, both included. */
export function daysBetween(first: DateValue, last: DateValue): string[] {
  // Counted in universal time, where every day is 24 hours long.
  const [start, end] = [Date.parse(toDay(first)), Date.parse(toDay(last))]
  const days: string[] = []
  for (let time = start; time <= end; time += dayLength) days.push(new Date(time).toISOString().slice(0, 10))
  return days
}

/** So many days, of which the market's today is the last: by those, services count. */
export function lastDays(count: number): string[] {
  const today = asInMarket(dayjs())
  return daysBetween(today.subtract(count - 1, 'day'), today)
}
