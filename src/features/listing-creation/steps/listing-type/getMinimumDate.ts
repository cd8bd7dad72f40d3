import { marketDate } from '@core/dates/marketClock'

/** Tomorrow, at this time of day: the earliest date of an auction. */
export function getMinimumDate(): Date {
  const date = marketDate()
  date.setDate(date.getDate() + 1)
  return date
}
