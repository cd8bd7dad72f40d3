/** Tomorrow, at this time of day: the earliest date of an auction. */
export function getMinimumDate(): Date {
  const date = new Date()
  date.setDate(date.getDate() + 1)
  return date
}
