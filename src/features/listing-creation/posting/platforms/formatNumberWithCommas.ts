/** Adds thousands separators, so that 1234.5 becomes "1,234.5". */
export function formatNumberWithCommas(value: number | string): string {
  const [whole = '', ...decimals] = String(value).split('.')
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...decimals].join('.')
}
