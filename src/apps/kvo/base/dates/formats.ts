import { dayjs } from '@core/dates/dayjs'
import { formatDate } from '@core/dates/formatDate'
import { toMarketTime } from '@core/dates/marketClock'
import { type DateValue, readDate } from '@core/dates/readDate'
import { COUNTRY, LOCALE } from '../constants/build'

type MaybeDate = DateValue | null | undefined

const DATE_AND_TIME = 'DD MMM YYYY, HH:mm'

/**
 * Formats a date. `locale` only decides the year: Buddhist for Thai in Thailand, otherwise Gregorian. Names of days and
 * months follow the app's language. Returns an empty string for an invalid date.
 */
export const formatISODateForCurrentLocale = (date: MaybeDate, pattern = 'DD-MM-YYYY', locale?: string): string =>
  formatDate(date, pattern, `${locale || LOCALE}-${COUNTRY}` === 'th-th' ? 'buddhist' : 'gregorian')

const gregorian = (date: MaybeDate, pattern: string) => formatDate(date, pattern, 'gregorian')

export const dashedDateFormat = (date: MaybeDate): string => gregorian(date, 'DD-MM-YYYY')

export const formatDateToDayMonth = (date: MaybeDate): string => gregorian(date, 'DD MMM')

export const formatSimpleDayMonth = (date: MaybeDate): string | null => (date ? gregorian(date, 'D MMM') : null)

export const timestampDateFormat = (timestamp: number | string | null | undefined): string | null =>
  timestamp ? gregorian(timestamp, 'DD MMM YYYY') : null

/** Adds a space and the suffix after the time, because Thais write "hours" there. */
function formatWithHours(date: MaybeDate, locale: string | undefined, pattern: string, hoursSuffix = ''): string {
  const text = formatISODateForCurrentLocale(date, pattern.replace('HH:mm', 'HH:mm </>'), locale)
  return text.replace('</>', () => hoursSuffix)
}

/** Formats a Unix time in seconds. Returns 0, null and undefined unchanged. */
export const toHumanReadableDate = (
  seconds: number | null | undefined,
  locale?: string,
  pattern = DATE_AND_TIME,
  hoursSuffix?: string
): string | 0 | null | undefined =>
  seconds ? formatWithHours(seconds * 1000, locale, pattern, hoursSuffix) : (seconds as 0 | null | undefined)

export const isoDateStringToHumanReadableDate = (
  text: string | null | undefined,
  locale?: string,
  pattern = DATE_AND_TIME,
  hoursSuffix?: string
): string | null => (readDate(text) ? formatWithHours(text, locale, pattern, hoursSuffix) : null)

/** Formats the time seven days from now in the market's time zone, which the services use, too. */
export const getSevenDaysFromNow = (locale?: string, pattern = DATE_AND_TIME, hoursSuffix?: string): string =>
  formatWithHours(toMarketTime(dayjs().add(7 * 24, 'hour')), locale, pattern, hoursSuffix)
