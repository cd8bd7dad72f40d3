import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'

export const WEEKDAYS_ID_SHORT = [
  'auto_repost.weekday_sunday_short',
  'auto_repost.weekday_monday_short',
  'auto_repost.weekday_tuesday_short',
  'auto_repost.weekday_wednesday_short',
  'auto_repost.weekday_thursday_short',
  'auto_repost.weekday_friday_short',
  'auto_repost.weekday_saturday_short'
] as const

export const DATE_SELECTION_FORMAT = 'YYYY-MM-DD'
export const DATE_RANGE_PICKER_HEADER_DATE_FORMAT = 'DD MMM'
export const DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT = 'MMMM YYYY'
export const DATE_SELECTED_RANGE_START_FORMAT = 'D MMM'
export const DATE_SELECTED_RANGE_END_FORMAT = 'D MMM YYYY'
export const DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP = { left: 5, right: 5, top: 5, bottom: 5 }

/** Selected days, by date in `DATE_SELECTION_FORMAT`. */
export type Selections = Record<string, { isStartingDay: boolean; isEndingDay: boolean }>

/** Selects all days of a range. Both dates must be at midnight, or the last day may be missing. */
export function createSelections(start: Dayjs, end?: Dayjs): Selections {
  const last = end ? end.diff(start, 'day') : 0
  const selections: Selections = {}
  for (let index = 0; index <= last; index++)
    selections[toDay(start.add(index, 'day'))] = { isStartingDay: index === 0, isEndingDay: index === last }
  return selections
}

/** Returns the days of a month in whole weeks, from Sunday to Saturday. */
export function daysOnPage(date: Dayjs): Dayjs[] {
  const first = date.startOf('month')
  const from = -first.day()
  const count = Math.ceil((first.day() + date.daysInMonth()) / 7) * 7
  // Count up the day of the month instead of adding 24 hours, because a day with a clock change is shorter or longer.
  return Array.from({ length: count }, (_, index) => dayjs(new Date(date.year(), date.month(), 1 + from + index)))
}

export const isSameDay = (one: Dayjs, other: Dayjs): boolean => one.isSame(other, 'day')

export const sameMonth = (one: Dayjs, other: Dayjs): boolean => one.isSame(other, 'month')
