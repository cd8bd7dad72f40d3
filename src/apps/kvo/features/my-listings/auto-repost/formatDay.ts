import { TH_DISPLAYED_DURATION_FORMAT } from '../../../base/dates/autoRepost'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'

/** Returns an empty string if no day has been chosen. */
export const formatDay = (day: Date | undefined, locale: string): string =>
  day ? formatISODateForCurrentLocale(day, TH_DISPLAYED_DURATION_FORMAT, locale) : ''
