const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** As in "Mar 5, 2025"; empty for what is no date. */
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

/** From when to when, by the clocks of Singapore in every market. */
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
