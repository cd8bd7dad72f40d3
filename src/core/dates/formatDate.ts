import { appLocale } from '@core/translations/appLocale'
import { type DateValue, readDate } from './readDate'

export type Era = 'buddhist' | 'gregorian'

/** In Thai, years are shown in the Buddhist era. */
const eraOf = (locale: string): Era => (/^th(-th)?$/i.test(locale) ? 'buddhist' : 'gregorian')

/**
 * Formats a date for agents, with names in the app's language, such as "D MMM YYYY". Returns an empty string for an
 * invalid date. Dates for services are formatted with `toDay`, or in the Gregorian era.
 */
export function formatDate(
  value: DateValue | null | undefined,
  pattern: string,
  era: Era = eraOf(appLocale())
): string {
  const date = readDate(value)
  if (!date) return ''
  if (era === 'gregorian') return date.format(pattern)
  const year = String(date.year() + 543)
  // Text in brackets isn't part of the pattern.
  return date.format(
    pattern.replace(/\[[^\]]*]|YYYY|YY/g, token => (token[0] === '[' ? token : `[${year.slice(-token.length)}]`))
  )
}
