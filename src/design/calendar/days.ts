/** A calendar date as one number, which compares: 20260310. */
const numberOf = (year: number, month: number, day: number) => (year * 100 + month + 1) * 100 + day

/** The date on which an instant falls where the device is. */
export const localDay = (date: Date) => numberOf(date.getFullYear(), date.getMonth(), date.getDate())
const utcDay = (date: Date) => numberOf(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())

export interface DateLimits {
  minDate?: Date
  maxDate?: Date
  /** Each names its date in UTC. */
  disabledDates?: Date[]
}

/** The days of the limits themselves can be chosen. */
export function isDateDisabled(date: Date, { minDate, maxDate, disabledDates = [] }: DateLimits) {
  const day = localDay(date)
  if (minDate && day < localDay(minDate)) return true
  if (maxDate && day > localDay(maxDate)) return true
  return disabledDates.some(disabled => utcDay(disabled) === day)
}

export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** The first day of a month, counted on from another date's month. */
export const startOfMonth = (date: Date, months = 0) => new Date(date.getFullYear(), date.getMonth() + months, 1)

/** As one number, like the days. */
export const monthOf = (date: Date) => Math.floor(localDay(date) / 100)

export const isSameMonth = (one: Date, other: Date) => monthOf(one) === monthOf(other)

const DAYS_SHOWN = 42

/** Six weeks from Sunday on, with the month in them: every month is as high as the others. */
export function daysAround(month: Date) {
  const first = startOfMonth(month)
  return Array.from({ length: DAYS_SHOWN }, (_, day) => addDays(first, day - first.getDay()))
}

/** None of the days from one to another lies within the limits. */
export const isOutOfReach = (from: Date, to: Date, { minDate, maxDate }: DateLimits) =>
  Boolean(minDate && localDay(to) < localDay(minDate)) || Boolean(maxDate && localDay(from) > localDay(maxDate))

/** A date, or the limit that lies between it and the dates that can be chosen. */
export function bringIntoReach(date: Date, { minDate, maxDate }: DateLimits) {
  if (minDate && localDay(date) < localDay(minDate)) return minDate
  return maxDate && localDay(date) > localDay(maxDate) ? maxDate : date
}

/** The first day of a month that can be chosen. */
export function firstOpenDay(month: Date, limits: DateLimits) {
  const first = startOfMonth(month)
  const days = Array.from({ length: 31 }, (_, day) => addDays(first, day))
  return days.find(day => isSameMonth(day, first) && !isDateDisabled(day, limits))
}

export type DayRange = 'range-start' | 'in-range' | 'range-end'

/** What a date is in a selection of one date, or of the start and the end of a range. */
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

/** The selection after a press on a date: one date, or in turns a new start and its other end. */
export function choose(date: Date, selectedDates: Date[], dateRange: boolean) {
  const [start] = selectedDates
  if (!dateRange || !start || selectedDates.length > 1) return [date]
  return localDay(date) < localDay(start) ? [date, start] : [start, date]
}

export const isComplete = (selectedDates: Date[], dateRange: boolean) => selectedDates.length > (dateRange ? 1 : 0)
