import { appLocale, languageOf } from '@core/translations/appLocale'
import { formatDate } from './formatDate'
import { getDayNamesShort, getMonthNames } from './names'

/** Names and formats for calendars in the app's language, which may differ from the phone's. */
export function getCalendarNames(locale = appLocale()) {
  const era = languageOf(locale) === 'th' ? 'buddhist' : 'gregorian'
  return {
    months: getMonthNames(locale, 'short'),
    weekdays: getDayNamesShort(locale),
    formatYear: (date: Date) => formatDate(date, 'YYYY', era),
    formatNumericDate: (date: Date) => formatDate(date, 'DD/MM/YYYY', era),
    formatForSpeech: (date: Date) => formatDate(date, 'dddd D MMMM YYYY', era)
  }
}
