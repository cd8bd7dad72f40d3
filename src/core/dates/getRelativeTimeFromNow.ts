import { appLocale, languageOf } from '@core/translations/appLocale'
import { dayjs } from './dayjs'
import { type DateValue, readDate } from './readDate'

/** Such as "2 hours ago". A service's clock may be ahead of the phone's, so future times count as now. */
export function getRelativeTimeFromNow(time: DateValue | null | undefined, locale = appLocale()): string {
  const date = readDate(time)
  if (!date) return ''
  const now = dayjs()
  return (date.isAfter(now) ? now : date).locale(languageOf(locale)).from(now)
}
