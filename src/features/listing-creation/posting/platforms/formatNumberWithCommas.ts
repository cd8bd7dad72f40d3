/** Groups the digits before the decimal point by thousands. */
export function formatNumberWithCommas(value: number | string): string {
  const [whole = '', ...decimals] = String(value).split('.')
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...decimals].join('.')
}
