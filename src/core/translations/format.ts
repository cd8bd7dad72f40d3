import { t } from './i18n'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Formats a date as local time with the offset from UTC, such as "2026-01-05T09:00:00+08:00". */
export function toRFC3339(date: Date): string {
  const offset = -date.getTimezoneOffset()
  const minutes = Math.abs(offset)
  const day = `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`
  const time = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}:${twoDigits(date.getSeconds())}`
  return `${day}T${time}${offset >= 0 ? '+' : '-'}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`
}

const units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K']
] as const

/** Formats 12345678 as 12.3M. */
export function transformCompactNumber(value: number): string {
  const unit = units.find(([size]) => value >= size)
  if (!unit) return String(value)
  const [size, letter] = unit
  // Don't use `toFixed(1)`: it would turn 1150 into 1.1K instead of 1.2K.
  return `${Math.round(value / (size / 10)) / 10}${letter}`
}

export const transformLeaseTermTitle = (year: number): string => t('years_or_more', { ns: 'ListingCreation', year })
