import { appLocale, languageOf } from '@core/translations/appLocale'
import { formatDate } from './formatDate'
import { getDayNamesShort, getMonthNames } from './names'

/** Names and formats for calendars in the app's language, which may differ from the phone's. */
export function getCalendarNames(locale = appLocale()) {
  const era = languageOf(locale) === 'th' ? 'buddhist' : 'gregorian'
  return {
    months: getMonthNames(locale, 'short'),
    weekdays: getDayNamesShort(locale),
    yearOf: (date: Date) => formatDate(date, 'YYYY', era),
    write: (date: Date) => formatDate(date, 'DD/MM/YYYY', era),
    speak: (date: Date) => formatDate(date, 'dddd D MMMM YYYY', era)
  }
}
