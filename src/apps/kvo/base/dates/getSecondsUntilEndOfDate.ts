import { readDate } from '@core/dates/readDate'

/** Returns the whole seconds until the end of a local day, such as "2026-01-05". Negative once the day is over. */
export const getSecondsUntilEndOfDate = (day: string): number =>
  Math.floor(((readDate(day)?.endOf('day').valueOf() ?? Number.NaN) - Date.now()) / 1000)
