import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { ProductTypes } from '../constants/adProducts'
import { COUNTRY, Countries } from '../constants/build'
import type { FormatMessage } from '../contexts/useLocalize'

export const SCHEDULES = {
  MONDAY: { title: 'auto_repost.schedule_every_monday_title' },
  TUESDAY: { title: 'auto_repost.schedule_every_tuesday_title' },
  WEDNESDAY: { title: 'auto_repost.schedule_every_wednesday_title' },
  THURSDAY: { title: 'auto_repost.schedule_every_thursday_title' },
  FRIDAY: { title: 'auto_repost.schedule_every_friday_title' },
  SATURDAY: { title: 'auto_repost.schedule_every_saturday_title' },
  SUNDAY: { title: 'auto_repost.schedule_every_sunday_title' }
} as const

export type Weekday = keyof typeof SCHEDULES

/** Weekday numbers in the service's format. */
export const DATE_TO_NUMBER: Record<Weekday, number> = {
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
  SUNDAY: 0
}

export const IS_24H_FORMAT = true
export const TIME_FORMAT = 'HH:mm'
/** A locale, despite the name. Its 24-hour clock matches `TIME_FORMAT`. */
export const TIMEZONE = 'es-ES'
export const CROSS_BUTTON_HIT_SLOP = { left: 7, right: 7, top: 7, bottom: 7 }
export const SCHEDULE_ACTIVE_OPACITY = 0.7
export const TH_DISPLAYED_DURATION_FORMAT = 'DD MMM YYYY'
export const CREATE_AUTO_REPOST_DATE_FORMAT = 'YYYY-MM-DD HH:mm:ss'
export const UPDATE_AUTO_REPOST_DATE_FORMAT = 'DD MMM YYYY'

export const Tabs = { Custom: 'CUSTOM', FourteenDays: '14DAYS', ThirtyDays: '30DAYS' } as const

/** Whether the duration is selected with tabs (custom, 14 days or 30 days). Only in Thailand. */
export const IS_TABS_UI_AVAILABLE = COUNTRY === Countries.Th

export const AutoRepostTabsConfig = (formatMessage: FormatMessage) => [
  { key: Tabs.Custom, title: formatMessage({ id: 'auto_repost.custom_tab' }) },
  { key: Tabs.FourteenDays, title: formatMessage({ id: 'auto_repost.14_days_tab' }) },
  { key: Tabs.ThirtyDays, title: formatMessage({ id: 'auto_repost.30_days_tab' }) }
]

/** Repost times, such as "09:00", and the weekdays they apply to. This is the service's format. */
export interface Schedule {
  days: number[]
  times: string[]
}

/** Repost times by weekday, as the screens use them. Only the hours and minutes of each date matter. */
export type SelectedSchedules = { [Day in Weekday]?: { scheduleTimes: Date[] } | null }

const weekdays = Object.keys(DATE_TO_NUMBER) as Weekday[]

/** Returns a time, such as "09:00", on the given day, by default today. */
function parseTime(time: string, day: Dayjs = dayjs()): Dayjs | undefined {
  const { 1: hours, 2: minutes } = /^(\d{1,2}):(\d\d)/.exec(time) ?? []
  return hours ? day.startOf('day').hour(Number(hours)).minute(Number(minutes)) : undefined
}

const timesOn = (schedules: readonly Schedule[], day: number): string[] => [
  ...new Set(schedules.filter(({ days }) => days.includes(day)).flatMap(({ times }) => times))
]

export function convertSchedules(schedules: readonly Schedule[] | null | undefined): SelectedSchedules {
  const selected: SelectedSchedules = {}
  for (const day of weekdays) {
    const number = DATE_TO_NUMBER[day]
    if (!schedules?.some(({ days }) => days.includes(number))) continue
    const times = timesOn(schedules, number).flatMap(time => parseTime(time)?.toDate() ?? [])
    selected[day] = { scheduleTimes: times }
  }
  return selected
}

export const convertSelectedSchedulesToSchedules = (selected: SelectedSchedules): Schedule[] =>
  (Object.keys(selected) as Weekday[]).flatMap(day => {
    const times = selected[day]?.scheduleTimes
    return times ? { days: [DATE_TO_NUMBER[day]], times: times.map(time => dayjs(time).format(TIME_FORMAT)) } : []
  })

export const getSchedulesCount = (selected: SelectedSchedules): number =>
  Object.values(selected).reduce((count, day) => count + (day?.scheduleTimes.length ?? 0), 0)

export interface Duration {
  start: Date
  end: Date
}

/**
 * Returns the start and end of the auto-repost for each duration tab. In markets without tabs, returns a single entry
 * with `start` and `end`, or null if either is missing.
 */
export function createDefaultDuration(
  tabIndex?: number | null,
  start?: Date | null,
  end?: Date | null
): Record<number, Duration> | null {
  if (!IS_TABS_UI_AVAILABLE) return start && end ? { 0: { start, end } } : null
  const now = new Date()
  const endIn = (days: number) => dayjs(now).add(days, 'day').endOf('day').toDate()
  const durations: Record<number, Duration> = {
    0: { start: now, end: endIn(6) },
    1: { start: now, end: endIn(14) },
    2: { start: now, end: endIn(30) }
  }
  if (tabIndex !== null && tabIndex !== undefined) durations[tabIndex] = { start: start ?? now, end: end ?? endIn(6) }
  return durations
}

interface ListingWithProducts {
  products?: readonly { productType?: string; autoRepostId?: number | string }[] | null
}

export const getAutoRepostId = ({ products }: ListingWithProducts) =>
  products?.find(({ productType }) => productType === ProductTypes.AutoRepost)?.autoRepostId

/** Returns the tab for an auto-repost that repeats every `recurring` days. */
export const getFocusedTabIndex = (recurring?: number | null): number =>
  recurring === 14 ? 1 : recurring === 30 ? 2 : 0

export const getIsRecurring = (recurring?: number | null): boolean => recurring !== null && recurring !== undefined

/** Returns the next repost on this day, or null if none is left. Doesn't look at later days. */
export function getNextScheduleDate(
  { schedules }: { schedules?: readonly Schedule[] | null },
  day: Dayjs,
  now: Dayjs
): Dayjs | null {
  const times = timesOn(schedules ?? [], day.day()).flatMap(time => parseTime(time, day) ?? [])
  return times.filter(time => now.isBefore(time)).sort((one, other) => one.diff(other))[0] ?? null
}
