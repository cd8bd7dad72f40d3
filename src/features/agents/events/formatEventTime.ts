const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** Formats a date like "Mar 5, 2025". Returns an empty string for invalid dates. */
function formatEventDay(date: string): string {
  const [, day, month, year] = /^(\d\d)-(\d\d)-(\d{4})/.exec(date) ?? []
  const name = months[Number(month) - 1]
  return name ? `${name} ${Number(day)}, ${year}` : ''
}

function formatTime(time: string): string {
  const [, hours, minutes] = /\b(\d\d):(\d\d):\d\d\b/.exec(time) ?? []
  return hours ? `${Number(hours) % 12 || 12}:${minutes} ${Number(hours) >= 12 ? 'PM' : 'AM'}` : ''
}

const join = (date: string, time: string) => [formatEventDay(date), formatTime(time)].filter(Boolean).join(', ')

/** Formats the start and end of an event, in Singapore time for every market. */
export function formatEventTime(
  startDate: string,
  startTime: string,
  endDate: string,
  endTime: string,
  showEnd = true
): string {
  const end = showEnd && endDate && endTime ? ` - ${join(endDate, endTime)}` : ''
  return `${join(startDate, startTime)}${end} (SGT)`
}
