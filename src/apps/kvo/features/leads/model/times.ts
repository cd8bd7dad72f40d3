import { dayjs } from '@core/dates/dayjs'
import { type DateValue, readDate } from '@core/dates/readDate'
import type { Locale } from '../../../base/constants/build'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'

/** Formats the time of day, on a 24-hour clock in Thai, otherwise with AM or PM. */
export const formatShortTime = (time: DateValue | undefined, locale: Locale): string =>
  readDate(time)?.format(locale === 'th' ? 'HH:mm' : 'h:mm A') ?? ''

export const isToday = (time: string | undefined): boolean => readDate(time)?.isSame(dayjs(), 'day') ?? false

/** Returns only the time of day if the date is today, otherwise the date in the given pattern. */
export const formatTimeOrDate = (time: string | undefined, pattern: string, locale: Locale): string =>
  isToday(time) ? formatShortTime(time, locale) : formatISODateForCurrentLocale(time, pattern, locale)
