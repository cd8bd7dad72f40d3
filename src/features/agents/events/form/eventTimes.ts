const twoDigits = (number: number) => String(number).padStart(2, '0')

/** The start of every half-hour, as HH:MM:SS. All times of events are in Singapore time. */
const timeSlots: readonly string[] = Array.from(
  { length: 48 },
  (_, slot) => `${twoDigits(Math.floor(slot / 2))}:${slot % 2 === 0 ? '00' : '30'}:00`
)

export const formatDateToDDMMYYYY = (day: Date): string =>
  `${twoDigits(day.getDate())}-${twoDigits(day.getMonth() + 1)}-${day.getFullYear()}`

/** Returns midnight of the given day, in the device's time zone. */
export function parseDDMMYYYY(text: string): Date {
  const [day, month, year] = text.split('-').map(Number)
  return new Date(year!, month! - 1, day)
}

/** Formats the UTC time of a date as HH:MM:SS. */
export const formatDateToHHMMSS = (time: Date): string => time.toISOString().slice(11, 19)

/** Returns a date whose UTC fields contain the current time in Singapore. */
const inSingapore = (now: Date) => new Date(now.getTime() + 8 * 3_600_000)

const sortable = (day: string, time: string) => `${day.split('-').reverse().join('-')} ${time}`

/** Returns the times on this day that are still in the future. */
export function getStartTimeSlots(day: string, now = new Date()): string[] {
  const current = inSingapore(now)
  const date = current.toISOString().slice(0, 10)
  const currentTime = `${date} ${formatDateToHHMMSS(current)}`
  return timeSlots.filter(slot => sortable(day, slot) > currentTime)
}

/** Returns the times on this day that are after the start. */
export const getEndTimeSlots = (day: string, startDay: string, startTime: string): string[] =>
  timeSlots.filter(slot => sortable(day, slot) > sortable(startDay, startTime))

const nextDay = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1)

/** Returns the first day on which an event can still start. */
export function firstStartDay(now = new Date()): Date {
  const [year, month, date] = inSingapore(now).toISOString().slice(0, 10).split('-').map(Number)
  const today = new Date(year!, month! - 1, date)
  return getStartTimeSlots(formatDateToDDMMYYYY(today), now).length > 0 ? today : nextDay(today)
}

/** Returns the first day on which an event with this start can end. */
export function firstEndDay(startDay: string, startTime: string): Date {
  const day = parseDDMMYYYY(startDay)
  return getEndTimeSlots(startDay, startDay, startTime).length > 0 ? day : nextDay(day)
}

/** Formats a slot like "01:30 PM (SGT)". */
export function formatSlotToHHMM(slot: string): string {
  const [hours, minutes] = slot.split(':')
  return `${twoDigits(Number(hours) % 12 || 12)}:${minutes} ${Number(hours) < 12 ? 'AM' : 'PM'} (SGT)`
}
