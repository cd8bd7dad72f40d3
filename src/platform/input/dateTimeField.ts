import type { DateTimeMode } from './DateTimePickerProps'

const digits = (value: number, length = 2) => String(value).padStart(length, '0')

/** Formats a local date or time as the value of an HTML input. */
export function writeField(date: Date, mode: DateTimeMode): string {
  const day = `${digits(date.getFullYear(), 4)}-${digits(date.getMonth() + 1)}-${digits(date.getDate())}`
  const time = `${digits(date.getHours())}:${digits(date.getMinutes())}`
  return { date: day, time, datetime: `${day}T${time}` }[mode]
}

/** Parses the value of an HTML input. A missing day or time is taken from `date`. */
export function readField(text: string, date: Date): Date {
  const [year, month, day] =
    text
      .match(/(\d+)-(\d+)-(\d+)/)
      ?.slice(1)
      .map(Number) ?? []
  const [hours, minutes] =
    text
      .match(/(\d+):(\d+)/)
      ?.slice(1)
      .map(Number) ?? []
  const result = new Date(date)
  if (year !== undefined) result.setFullYear(year, month! - 1, day)
  if (hours !== undefined) result.setHours(hours, minutes, 0, 0)
  return result
}

/** Clamps a date to the limits. An HTML input has no seconds, so it accepts 10:00 even if `earliest` is 10:00:30. */
export function clampToLimits(date: Date, earliest?: Date, latest?: Date): Date {
  if (earliest && date < earliest) return earliest
  return latest && date > latest ? latest : date
}
