import { readDate } from '@core/dates/readDate'

/** Whole seconds until the local day, such as "2026-01-05", is over; less than 0 once it is. */
export const getSecondsUntilEndOfDate = (day: string): number =>
  Math.floor(((readDate(day)?.endOf('day').valueOf() ?? Number.NaN) - Date.now()) / 1000)
