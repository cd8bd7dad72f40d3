const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const patterns: Partial<Record<Intl.DateTimeFormatPartTypes, string>> = { day: 'dd', month: 'mm', year: 'yyyy' }

/** How the device writes a date: "dd/mm/yyyy". */
export const dateFormat = () =>
  new Intl.DateTimeFormat()
    .formatToParts(new Date())
    .map(({ type, value }) => patterns[type] ?? value)
    .join('')

export const formattedDate = (date?: Date) => (date ? new Intl.DateTimeFormat().format(date) : undefined)

/** Such a format asks for a month, not for a day. */
export const isMonthYearOnlyFormat = (format?: string) => Boolean(format) && !format?.includes('dd')

const isEnglish = () => new Intl.DateTimeFormat().resolvedOptions().locale.startsWith('en')

export const monthName = (date: Date) =>
  isEnglish() ? MONTHS[date.getMonth()] : new Intl.DateTimeFormat(undefined, { month: 'short' }).format(date)

/** In the calendar of the device: 2026 is 2569 in Thailand, as in the dates that the field shows. */
export const yearName = (date: Date) =>
  new Intl.DateTimeFormat(undefined, { year: 'numeric' }).formatToParts(date).find(({ type }) => type === 'year')?.value

const weekdayName = (date: Date) =>
  new Intl.DateTimeFormat(undefined, { weekday: isEnglish() ? 'short' : 'narrow' }).format(date)

/** Says dates for those who hear them. Phones take long to make a format, and a month has many days. */
export function dateSpeaker() {
  const format = new Intl.DateTimeFormat(undefined, { dateStyle: 'full' })
  return (date: Date) => format.format(date)
}

/** What a calendar calls its days. */
export interface CalendarNames {
  /** January first. */
  months: readonly string[]
  /** Sunday first, as short as a column is narrow. */
  weekdays: readonly string[]
  yearOf: (date: Date) => string
  /** The date as "dd/mm/yyyy", for the field. */
  write: (date: Date) => string
  /** The whole date, for those who hear it. */
  speak: (date: Date) => string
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

/** The names that a screen has handed in, or those of the device. */
export function namingOf(names?: CalendarNames): Naming {
  if (!names) return device
  return {
    monthName: date => names.months[date.getMonth()],
    yearName: names.yearOf,
    weekdayName: date => names.weekdays[date.getDay()],
    dateSpeaker: () => names.speak,
    formattedDate: date => date && names.write(date),
    dateFormat: () => 'dd/mm/yyyy'
  }
}
