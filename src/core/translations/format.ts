import { t } from './i18n'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** The phone's local date and time with its offset from UTC. */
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
  // Rounds to whole tenths. Dividing by the unit first would make ties such as 1150 inexact.
  return `${Math.round(value / (size / 10)) / 10}${letter}`
}

export const transformLeaseTermTitle = (year: number): string => t('years_or_more', { ns: 'ListingCreation', year })
