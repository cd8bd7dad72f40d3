const twoDigits = (number: number) => String(number).padStart(2, '0')

/** The start of every half-hour, as HH:MM:SS. Like all times of events, by the clocks of Singapore. */
const timeSlots: readonly string[] = Array.from(
  { length: 48 },
  (_, slot) => `${twoDigits(Math.floor(slot / 2))}:${slot % 2 === 0 ? '00' : '30'}:00`
)

/** The date that a calendar's day shows, as DD-MM-YYYY. */
export const formatDateToDDMMYYYY = (day: Date): string =>
  `${twoDigits(day.getDate())}-${twoDigits(day.getMonth() + 1)}-${day.getFullYear()}`

/** The day of a calendar. */
export function parseDDMMYYYY(text: string): Date {
  const [day, month, year] = text.split('-').map(Number)
  return new Date(year!, month! - 1, day)
}

/** Of the universal time. */
export const formatDateToHHMMSS = (time: Date): string => time.toISOString().slice(11, 19)

/** A moment whose universal time is what the clocks of Singapore show. */
const inSingapore = (now: Date) => new Date(now.getTime() + 8 * 3_600_000)

const inOrder = (day: string, time: string) => `${day.split('-').reverse().join('-')} ${time}`

/** The times at which an event of this day can still start. */
export function getStartTimeSlots(day: string, now = new Date()): string[] {
  const current = inSingapore(now)
  const date = current.toISOString().slice(0, 10)
  const moment = `${date} ${formatDateToHHMMSS(current)}`
  return timeSlots.filter(slot => inOrder(day, slot) > moment)
}

/** The times of this day that lie after the start. */
export const getEndTimeSlots = (day: string, startDay: string, startTime: string): string[] =>
  timeSlots.filter(slot => inOrder(day, slot) > inOrder(startDay, startTime))

const nextDay = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1)

/** The first day with a time at which an event can start. */
export function firstStartDay(now = new Date()): Date {
  const [year, month, date] = inSingapore(now).toISOString().slice(0, 10).split('-').map(Number)
  const today = new Date(year!, month! - 1, date)
  return getStartTimeSlots(formatDateToDDMMYYYY(today), now).length > 0 ? today : nextDay(today)
}

/** The first day with a time at which an event that starts then can end. */
export function firstEndDay(startDay: string, startTime: string): Date {
  const day = parseDDMMYYYY(startDay)
  return getEndTimeSlots(startDay, startDay, startTime).length > 0 ? day : nextDay(day)
}

/** As in "01:30 PM (SGT)". */
export function formatSlotToHHMM(slot: string): string {
  const [hours, minutes] = slot.split(':')
  return `${twoDigits(Number(hours) % 12 || 12)}:${minutes} ${Number(hours) < 12 ? 'AM' : 'PM'} (SGT)`
}
