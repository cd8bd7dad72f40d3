import { marketDate } from '@core/dates/marketClock'

/** What a calendar shows for a date of the draft: the market's day, wherever the agent is. */
export function pickedDates(date: string | null | undefined): Date[] {
  return date && !Number.isNaN(Date.parse(date)) ? [marketDate(date)] : []
}
