/** Formats a date as DD/MM/YYYY. */
export function formatDate(value?: string | number | Date | null): string {
  const date = new Date(value ?? Number.NaN)
  if (Number.isNaN(date.getTime())) return '--/--/--'
  const two = (part: number) => String(part).padStart(2, '0')
  return [two(date.getDate()), two(date.getMonth() + 1), date.getFullYear()].join('/')
}
