/** Formats with two decimals, such as "1,234.50". */
export function formatPrimeCredits(amount: number): string {
  // Shift by exponent, because 1.005 * 100 is slightly less than 100.5.
  const [digits, exponent = 0] = String(Math.abs(amount)).split('e')
  const hundredths = Math.round(Number(`${digits}e${Number(exponent) + 2}`))
  const [whole = '', decimals] = (hundredths / 100).toFixed(2).split('.')
  return `${amount < 0 && hundredths ? '-' : ''}${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimals}`
}
