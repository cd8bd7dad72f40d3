import { marketDate } from '@core/dates/marketClock'

/** Returns the calendar's selection for a date of the draft: the day in the market, wherever the agent is. */
export function pickedDates(date: string | null | undefined): Date[] {
  return date && !Number.isNaN(Date.parse(date)) ? [marketDate(date)] : []
}
