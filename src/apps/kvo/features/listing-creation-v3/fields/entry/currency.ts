import { groupDigits } from '@vimble/number-entry/enterNumber'

/** Formats a price with thousands separators and without cents. Returns text that isn't a number unchanged. */
export function numberToCurrency(value: number | string): string {
  const price = Math.floor(Number(value))
  if (Number.isNaN(price)) return String(value)
  return price < 0 ? `-${groupDigits(String(-price))}` : groupDigits(String(price))
}

export const currencyToNumber = (text: string): number => Number(text.replace(/[^\d.]/g, ''))
