const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Takes seconds since 1970, and gives the time on the agent's phone. */
export function formatExpiryTimestamp(seconds: number): string {
  const date = new Date(seconds * 1000)
  const day = `${date.getDate()} ${months[date.getMonth()]} ${date.getFullYear()}`
  return `${day}, ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())} hrs`
}
