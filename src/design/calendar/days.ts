/** Encodes a date as a sortable number, such as 20260310. */
const numberOf = (year: number, month: number, day: number) => (year * 100 + month + 1) * 100 + day

/** Returns the date in the device's time zone, as a sortable number. */
export const localDay = (date: Date) => numberOf(date.getFullYear(), date.getMonth(), date.getDate())
const utcDay = (date: Date) => numberOf(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())

export interface DateLimits {
  minDate?: Date
  maxDate?: Date
  /** Disabled days, as UTC dates. `minDate` and `maxDate` are local dates. */
  disabledDates?: Date[]
}

/** Returns whether a date is disabled. `minDate` and `maxDate` themselves can be selected. */
export function isDateDisabled(date: Date, { minDate, maxDate, disabledDates = [] }: DateLimits) {
  const day = localDay(date)
  if (minDate && day < localDay(minDate)) return true
  if (maxDate && day > localDay(maxDate)) return true
  return disabledDates.some(disabled => utcDay(disabled) === day)
}

export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** Returns the first day of the date's month, or of the month that is `months` later. */
export const startOfMonth = (date: Date, months = 0) => new Date(date.getFullYear(), date.getMonth() + months, 1)

/** Returns the month as a sortable number, such as 202603. */
export const monthOf = (date: Date) => Math.floor(localDay(date) / 100)

export const isSameMonth = (one: Date, other: Date) => monthOf(one) === monthOf(other)

const DAYS_SHOWN = 42

/**
 * Returns the days of the six weeks around a month, starting on a Sunday. Always six, so that all months have the same
 * height.
 */
export function daysAround(month: Date) {
  const first = startOfMonth(month)
  return Array.from({ length: DAYS_SHOWN }, (_, day) => addDays(first, day - first.getDay()))
}

/** Returns whether a whole period lies outside the limits. */
export const isOutsideLimits = (from: Date, to: Date, { minDate, maxDate }: DateLimits) =>
  Boolean(minDate && localDay(to) < localDay(minDate)) || Boolean(maxDate && localDay(from) > localDay(maxDate))

/** Returns the date, or the nearest limit if the date lies outside the limits. */
export function clampDate(date: Date, { minDate, maxDate }: DateLimits) {
  if (minDate && localDay(date) < localDay(minDate)) return minDate
  return maxDate && localDay(date) > localDay(maxDate) ? maxDate : date
}

/** Returns the month's first day that can be selected. */
export function firstSelectableDay(month: Date, limits: DateLimits) {
  const first = startOfMonth(month)
  const days = Array.from({ length: 31 }, (_, day) => addDays(first, day))
  return days.find(day => isSameMonth(day, first) && !isDateDisabled(day, limits))
}

export type DayRange = 'range-start' | 'in-range' | 'range-end'

/** Returns whether a date is the start or end of the selection, and where it lies in the selected range. */
export function placeInSelection(date: Date, selectedDates: Date[], toDay = localDay) {
  const day = toDay(date)
  const [start = 0, end = start] = selectedDates.map(toDay)
  const selected = day === start || day === end
  let range: DayRange | undefined
  if (start !== end && day >= start && day <= end) {
    range = 'in-range'
    if (day === start) range = 'range-start'
    if (day === end) range = 'range-end'
  }
  return { selected, range }
}

/** Returns the selection after a press. The first press starts a new range, and the second one completes it. */
export function selectDate(date: Date, selectedDates: Date[], dateRange: boolean) {
  const [start] = selectedDates
  if (!dateRange || !start || selectedDates.length > 1) return [date]
  return localDay(date) < localDay(start) ? [date, start] : [start, date]
}

export const isComplete = (selectedDates: Date[], dateRange: boolean) => selectedDates.length > (dateRange ? 1 : 0)
