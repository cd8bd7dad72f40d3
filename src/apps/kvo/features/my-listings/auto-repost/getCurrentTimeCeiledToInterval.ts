import { dayjs } from '@core/dates/dayjs'

/** Now, or the next time at which a full interval of minutes has passed since the hour. Seconds stay. */
export function getCurrentTimeCeiledToInterval(interval = 5): Date {
  const now = dayjs()
  return now.add((interval - (now.minute() % interval)) % interval, 'minute').toDate()
}
