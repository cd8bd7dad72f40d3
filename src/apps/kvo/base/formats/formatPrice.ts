import { formatNumber } from '@core/numbers/formatNumber'
import { getCountryCurrency } from '../constants/countries'

/** A price in few characters. Without one, the text is empty. */
export function formatPrice(amount: number | null | undefined): string {
  if (!amount) return ''
  return `${getCountryCurrency()} ${shorten(amount)}`
}

function shorten(amount: number): string {
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(2)}M`
  if (amount >= 100_000) return `${Math.round(amount / 1000)}K`
  return formatNumber(amount)
}
