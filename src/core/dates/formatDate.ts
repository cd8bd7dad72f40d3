import { appLocale } from '@core/translations/appLocale'
import { type DateValue, readDate } from './readDate'

export type Era = 'buddhist' | 'gregorian'

/** Thais read the years of the Buddhist era, in Thai. */
const eraOf = (locale: string): Era => (/^th(-th)?$/i.test(locale) ? 'buddhist' : 'gregorian')

/**
 * A date as agents read it, with the names of the app's language ("D MMM YYYY"). One that cannot be read has
 * no text. What goes to a service is written by `toDay`, or with the Gregorian era.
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
  // Brackets hold what is no pattern.
  return date.format(
    pattern.replace(/\[[^\]]*]|YYYY|YY/g, token => (token[0] === '[' ? token : `[${year.slice(-token.length)}]`))
  )
}
