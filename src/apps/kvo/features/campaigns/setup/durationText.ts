import { dayjs } from '@core/dates/dayjs'
import { marketDate, toMarketTime } from '@core/dates/marketClock'
import type { Localize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'

/**
 * Formats the last day of a campaign. `days` includes the first day. `startDate` defaults to today in the market's time
 * zone.
 */
export const lastDay = (days: number, { locale }: Pick<Localize, 'locale'>, startDate?: string): string =>
  formatISODateForCurrentLocale(
    dayjs(startDate ?? marketDate())
      .add(days - 1, 'day')
      .toDate(),
    'DD MMM YYYY',
    locale
  )

/**
 * Formats the last day of a campaign that starts today. If the listing expires earlier, returns that day. `expiry` is
 * in seconds.
 */
export function endWithListing(days: number, { locale }: Pick<Localize, 'locale'>, expiry?: number): string {
  const last = toMarketTime(dayjs()).add(days - 1, 'day')
  const end = expiry ? toMarketTime(dayjs.unix(expiry)) : last
  return formatISODateForCurrentLocale((end.isBefore(last) ? end : last).toDate(), 'DD MMM YYYY', locale)
}

export function durationText(days: number, localize: Localize, startDate?: string): string {
  const id = localeSingularOrMultiple('promote_listing.duration', days)
  return localize.formatMessage({ id }, { days, date: lastDay(days, localize, startDate) })
}
