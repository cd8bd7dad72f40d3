import { LOCALE, type Locale } from '../constants/build'

/** How dates are written and weeks are counted, everywhere in the flavour. */
export const dateLocale = {
  current: LOCALE as Locale,
  /** Weeks begin on Sunday, and the first of a year holds 7 January. */
  firstDayOfWeek: 0,
  firstWeekHolds: 7
}

/** Thai dates count the years of the Buddhist era. A date that nobody can read has no text. */
export const formatDate = (date: Date, options: Intl.DateTimeFormatOptions = { dateStyle: 'long' }): string =>
  Number.isNaN(date.getTime())
    ? ''
    : new Intl.DateTimeFormat(dateLocale.current === 'th' ? 'th-TH-u-ca-buddhist' : 'en-GB', options).format(date)
