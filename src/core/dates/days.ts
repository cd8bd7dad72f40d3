import { dayjs } from './dayjs'
import { type DateValue, readDate } from './readDate'

/** The local day as services write it, "2026-01-05", or an empty text. */
export const toDay = (value: DateValue | null | undefined): string => readDate(value)?.format('YYYY-MM-DD') ?? ''

/** Every day from the first to the last, both included. */
export function daysBetween(first: DateValue, last: DateValue): string[] {
  const start = readDate(first)?.startOf('day')
  const end = readDate(last)
  const days: string[] = []
  if (!start || !end) return days
  // Counted anew from the start: a day is not always 24 hours long.
  for (let day = start; !day.isAfter(end); day = start.add(days.length, 'day')) days.push(toDay(day))
  return days
}

/** So many days, of which today is the last. */
export const lastDays = (count: number): string[] => daysBetween(dayjs().subtract(count - 1, 'day'), dayjs())
