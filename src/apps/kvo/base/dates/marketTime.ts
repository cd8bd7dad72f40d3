import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { momentInMarket, toMarketTime } from '@core/dates/marketClock'
import { hasZone, readDate } from '@core/dates/readDate'

/**
 * Returns the date in the market's time zone, `months` from today, such as "2026-01-31". If that month is too short for
 * the day, the date runs over into the next month.
 */
export function marketDay(months = 0): string {
  const date = toMarketTime(dayjs()).toDate()
  date.setMonth(date.getMonth() + months)
  return dayjs(date).format('YYYY-MM-DD')
}

/** Parses a time from a service. A time without a time zone is in the market's time zone, not in the phone's. */
export function readMarketTime(text: string | null | undefined): Dayjs | undefined {
  const date = readDate(text)
  return date && (hasZone(text!) ? date : momentInMarket(date))
}
