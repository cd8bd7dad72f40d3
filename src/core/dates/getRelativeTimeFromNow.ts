import { appLocale, languageOf } from '@core/translations/appLocale'
import { dayjs } from './dayjs'
import { type DateValue, readDate } from './readDate'

/**
 * Returns a time such as "2 hours ago". Future times count as now, since a service's clock may be ahead of the phone's.
 */
export function getRelativeTimeFromNow(time: DateValue | null | undefined, locale = appLocale()): string {
  const date = readDate(time)
  if (!date) return ''
  const now = dayjs()
  return (date.isAfter(now) ? now : date).locale(languageOf(locale)).from(now)
}
