import { dayjs } from '@core/dates/dayjs'

/** Rounds the current time up to a full interval of minutes. Seconds stay as they are. */
export function getCurrentTimeCeiledToInterval(interval = 5): Date {
  const now = dayjs()
  return now.add((interval - (now.minute() % interval)) % interval, 'minute').toDate()
}
