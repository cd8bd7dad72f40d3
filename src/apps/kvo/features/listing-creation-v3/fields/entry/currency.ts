import { groupDigits } from '@vimble/number-entry/enterNumber'

/** A price as agents read it, without cents. What is no number stays as it is. */
export function numberToCurrency(value: number | string): string {
  const price = Math.floor(Number(value))
  if (Number.isNaN(price)) return String(value)
  return price < 0 ? `-${groupDigits(String(-price))}` : groupDigits(String(price))
}

export const currencyToNumber = (text: string): number => Number(text.replace(/[^\d.]/g, ''))
