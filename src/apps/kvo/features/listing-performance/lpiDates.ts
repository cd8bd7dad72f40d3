import { lastDays, toDay } from '@core/dates/days'
import { readDate } from '@core/dates/readDate'
import { DatePickerCodes } from '@feature/unified-lpi/enums'
import { type DateRange, ResolutionLevel } from './records'

const presets = new Set<string>([
  DatePickerCodes.Past7Days,
  DatePickerCodes.Past30Days,
  DatePickerCodes.Past60Days,
  DatePickerCodes.Past180Days
])

/** Returns the first or last day of a period in the date picker. Presets end today, in the market's time zone. */
export function getDateFromCode(code: string, isStart = true, startDate?: string, endDate?: string): string {
  if (presets.has(code) && isStart) return lastDays(Number(code))[0]!
  const selected = code === DatePickerCodes.Selected ? (isStart ? startDate : endDate) : undefined
  return toDay(selected ?? lastDays(1)[0])
}

export function getNumberOfDays(code: string | undefined, { startDate, endDate }: DateRange): number {
  if (code !== DatePickerCodes.Custom && code !== DatePickerCodes.Selected) return Number(code ?? 0)
  return startDate && endDate ? (Date.parse(endDate) - Date.parse(startDate)) / 86_400_000 : 0
}

const words = {
  en: { now: 'just now', ago: 'ago', minute: 'm ', hour: 'h ', day: 'd ' },
  th: { now: 'เมื่อสักครู่', ago: 'ที่แล้ว', minute: ' นาที', hour: ' ชั่วโมง', day: ' วัน' }
}

/** Formats the time since a date to the minute, such as "1h 1m ago". Shorter than the format in lists of leads. */
export function getRelativeTimeFromNow(time: string | number | Date, locale: string): string {
  const { now, ago, minute, hour, day } = locale === 'th' ? words.th : words.en
  const minutes = Math.floor((Date.now() - (readDate(time)?.valueOf() ?? Date.now())) / 60_000)
  if (minutes < 1) return now
  if (minutes < 60) return minutes + minute + ago
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60]
  if (hours >= 24) return Math.floor(hours / 24) + day + ago
  if (rest === 0) return hours + hour + ago
  return `${hours}${hour}${locale === 'th' ? ' ' : ''}${rest}${minute}${ago}`
}

/** Returns the maximum distance of similar listings as a text, such as "500 m". */
export function getAreaBasedOnResolution(level: string, locale?: string): string {
  const isNear = level === ResolutionLevel.H3Res8
  if (locale === 'th') return isNear ? '500 ม.' : '1 กม.'
  return isNear ? '500 m' : '1 km'
}
