import { readDate } from '@core/dates/readDate'

/** Returns the time until a period ends, such as "2y 3m left". Undefined if it is over. */
export function calculateTimeLeft(date: string | null | undefined): string | undefined {
  const end = readDate(date)?.toDate()
  const now = new Date()
  if (!end || end <= now) return undefined
  let years = end.getFullYear() - now.getFullYear()
  let months = end.getMonth() - now.getMonth()
  let days = end.getDate() - now.getDate()
  if (days < 0) {
    months -= 1
    days += new Date(end.getFullYear(), end.getMonth(), 0).getDate()
  }
  if (months < 0) {
    years -= 1
    months += 12
  }
  const parts = [years > 0 && `${years}y`, months > 0 && `${months}m`, !years && !months && days > 0 && `${days}d`]
  const text = parts.filter(Boolean).join(' ')
  return text ? `${text} left` : undefined
}
