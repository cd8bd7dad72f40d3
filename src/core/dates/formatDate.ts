import { appLocale } from '@core/translations/appLocale'
import { type DateValue, readDate } from './readDate'

export type Era = 'buddhist' | 'gregorian'

/** In Thai, years are shown in the Buddhist era. */
const eraOf = (locale: string): Era => (/^th(-th)?$/i.test(locale) ? 'buddhist' : 'gregorian')

/**
 * Formats a date for display, with a pattern such as "D MMM YYYY" and names in the app's language. Returns an empty
 * string for an invalid date. In Thai, years are Buddhist by default, so use `toDay` or pass "gregorian" for dates that
 * are sent to services.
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
  // Put the year in brackets, since dayjs copies text in brackets unchanged.
  return date.format(
    pattern.replace(/\[[^\]]*]|YYYY|YY/g, token => (token[0] === '[' ? token : `[${year.slice(-token.length)}]`))
  )
}
