import { marketDate } from '@core/dates/marketClock'

/** Returns the calendar's selection for a date of the draft. Uses the market's time zone, not the phone's. */
export function pickedDates(date: string | null | undefined): Date[] {
  return date && !Number.isNaN(Date.parse(date)) ? [marketDate(date)] : []
}
