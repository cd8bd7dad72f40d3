import { t } from './i18n'

const two = (value: number) => String(value).padStart(2, '0')

/** The phone's local date and time with its offset from UTC. */
export function toRFC3339(date: Date): string {
  const offset = -date.getTimezoneOffset()
  const minutes = Math.abs(offset)
  const day = `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`
  const time = `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`
  return `${day}T${time}${offset >= 0 ? '+' : '-'}${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`
}

const units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K']
] as const

/** 12345678 as 12.3M. */
export function transformCompactNumber(value: number): string {
  const unit = units.find(([size]) => value >= size)
  if (!unit) return String(value)
  const [size, letter] = unit
  // Whole tenths: a division by the unit first would lose ties such as 1150.
  return `${Math.round(value / (size / 10)) / 10}${letter}`
}

export const transformLeaseTermTitle = (year: number): string => t('years_or_more', { ns: 'ListingCreation', year })
