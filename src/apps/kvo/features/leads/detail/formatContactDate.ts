import type { Locale } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { formatShortTime, isToday } from '../model/times'

/** Formats when an enquirer got in touch: "Today at 9:05 AM" or "03 Mar 2024 • 2:30 PM". */
export const formatContactDate = (date: string, formatMessage: FormatMessage, locale: Locale): string =>
  isToday(date)
    ? formatMessage({ id: 'lead.details.today.at' }, { time: formatShortTime(date, locale) })
    : `${formatISODateForCurrentLocale(date, 'DD MMM YYYY', locale)} • ${formatShortTime(date, locale)}`
