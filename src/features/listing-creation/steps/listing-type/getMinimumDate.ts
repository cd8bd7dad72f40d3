import { marketDate } from '@core/dates/marketClock'

/** Returns the earliest date for an auction: tomorrow, at the current time of day. */
export function getMinimumDate(): Date {
  const date = marketDate()
  date.setDate(date.getDate() + 1)
  return date
}
