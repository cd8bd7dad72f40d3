import { TH_DISPLAYED_DURATION_FORMAT } from '../../../base/dates/autoRepost'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'

/** Formats a day. Returns an empty string if no day has been selected. */
export const formatDay = (day: Date | undefined, locale: string): string =>
  day ? formatISODateForCurrentLocale(day, TH_DISPLAYED_DURATION_FORMAT, locale) : ''
