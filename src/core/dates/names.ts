import { appLocale, languageOf } from '@core/translations/appLocale'
import { dayjs } from './dayjs'

type Width = 'long' | 'short'

export const getMonthNames = (locale = appLocale(), width: Width = 'long'): string[] =>
  Array.from({ length: 12 }, (_, month) =>
    dayjs(new Date(2024, month, 1))
      .locale(languageOf(locale))
      .format(width === 'long' ? 'MMMM' : 'MMM')
  )

/** Names of the weekdays, starting with Sunday. */
export const getDayNames = (locale = appLocale(), width: Width = 'long'): string[] =>
  Array.from({ length: 7 }, (_, day) =>
    dayjs(new Date(2023, 11, 31 + day))
      .locale(languageOf(locale))
      .format(width === 'long' ? 'dddd' : 'ddd')
  )

/** Names of the weekdays for the header of a calendar: two letters, or the Thai short names. */
export const getDayNamesShort = (locale = appLocale()): string[] =>
  getDayNames(locale, 'short').map(name => (languageOf(locale) === 'th' ? name : name.slice(0, 2)))
