import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { momentInMarket, toMarketTime } from '@core/dates/marketClock'
import { hasZone, readDate } from '@core/dates/readDate'

/** Returns the market's date in so many months, such as "2026-01-31". A short month runs over into the next. */
export function marketDay(months = 0): string {
  const date = toMarketTime(dayjs()).toDate()
  date.setMonth(date.getMonth() + months)
  return dayjs(date).format('YYYY-MM-DD')
}

/** Parses a service's time. Without a time zone, that of the market applies, wherever the agent is. */
export function readMarketTime(text: string | null | undefined): Dayjs | undefined {
  const date = readDate(text)
  return date && (hasZone(text!) ? date : momentInMarket(date))
}
