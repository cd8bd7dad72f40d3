const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const patterns: Partial<Record<Intl.DateTimeFormatPartTypes, string>> = { day: 'dd', month: 'mm', year: 'yyyy' }

/** Returns the device's date format, such as "dd/mm/yyyy". */
export const dateFormat = () =>
  new Intl.DateTimeFormat()
    .formatToParts(new Date())
    .map(({ type, value }) => patterns[type] ?? value)
    .join('')

export const formattedDate = (date?: Date) => (date ? new Intl.DateTimeFormat().format(date) : undefined)

/** Returns whether a format has no day, so that the user selects a month. */
export const isMonthYearOnlyFormat = (format?: string) => Boolean(format) && !format?.includes('dd')

const isEnglish = () => new Intl.DateTimeFormat().resolvedOptions().locale.startsWith('en')

export const monthName = (date: Date) =>
  isEnglish() ? MONTHS[date.getMonth()] : new Intl.DateTimeFormat(undefined, { month: 'short' }).format(date)

/** Returns the year in the device's calendar, as shown in the field: 2026 is 2569 in Thailand. */
export const yearName = (date: Date) =>
  new Intl.DateTimeFormat(undefined, { year: 'numeric' }).formatToParts(date).find(({ type }) => type === 'year')?.value

const weekdayName = (date: Date) =>
  new Intl.DateTimeFormat(undefined, { weekday: isEnglish() ? 'short' : 'narrow' }).format(date)

/**
 * Returns a function that formats dates for screen readers. Reuse it for all days, because creating it is slow on
 * phones.
 */
export function dateSpeaker() {
  const format = new Intl.DateTimeFormat(undefined, { dateStyle: 'full' })
  return (date: Date) => format.format(date)
}

/** Names and formats that replace the device's own. */
export interface CalendarNames {
  /** From January to December. */
  months: readonly string[]
  /** Names of the weekdays from Sunday to Saturday, short enough for a narrow column. */
  weekdays: readonly string[]
  formatYear: (date: Date) => string
  /** Formats a date as "dd/mm/yyyy", for the field. */
  formatNumericDate: (date: Date) => string
  /** Formats a full date for screen readers. */
  formatForSpeech: (date: Date) => string
}

export interface Naming {
  monthName: (date: Date) => string | undefined
  yearName: (date: Date) => string | undefined
  weekdayName: (date: Date) => string | undefined
  dateSpeaker: () => (date: Date) => string
  formattedDate: (date?: Date) => string | undefined
  dateFormat: () => string
}

const device: Naming = { monthName, yearName, weekdayName, dateSpeaker, formattedDate, dateFormat }

/** Returns formatters that use the given names. Without names, returns the device's own formatters. */
export function namingOf(names?: CalendarNames): Naming {
  if (!names) return device
  return {
    monthName: date => names.months[date.getMonth()],
    yearName: names.formatYear,
    weekdayName: date => names.weekdays[date.getDay()],
    dateSpeaker: () => names.formatForSpeech,
    formattedDate: date => date && names.formatNumericDate(date),
    dateFormat: () => 'dd/mm/yyyy'
  }
}
