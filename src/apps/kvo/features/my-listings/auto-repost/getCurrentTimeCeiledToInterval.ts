import { dayjs } from '@core/dates/dayjs'

/** Rounds the minutes of the current time up to a multiple of `interval`. Seconds stay unchanged. */
export function getCurrentTimeCeiledToInterval(interval = 5): Date {
  const now = dayjs()
  return now.add((interval - (now.minute() % interval)) % interval, 'minute').toDate()
}
