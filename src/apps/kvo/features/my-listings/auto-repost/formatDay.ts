import { TH_DISPLAYED_DURATION_FORMAT } from '../../../base/dates/autoRepost'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'

/** An empty text for a day that is not chosen yet. */
export const formatDay = (day: Date | undefined, locale: string): string =>
  day ? formatISODateForCurrentLocale(day, TH_DISPLAYED_DURATION_FORMAT, locale) : ''
