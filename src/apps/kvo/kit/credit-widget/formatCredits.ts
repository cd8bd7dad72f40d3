/** Always with two decimals: "1,234.50". */
export function formatPrimeCredits(amount: number): string {
  // In exponents, so that 1.005 is a half and not a little less.
  const [digits, exponent = 0] = String(Math.abs(amount)).split('e')
  const hundredths = Math.round(Number(`${digits}e${Number(exponent) + 2}`))
  const [whole = '', decimals] = (hundredths / 100).toFixed(2).split('.')
  return `${amount < 0 && hundredths ? '-' : ''}${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimals}`
}
