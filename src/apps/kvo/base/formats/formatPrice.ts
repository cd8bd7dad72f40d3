import { formatNumber } from '@core/numbers/formatNumber'
import { getCountryCurrency } from '../constants/countries'

/** Shortens a price, for example to "S$ 1.25M". Returns an empty string if there is no price. */
export function formatPrice(amount: number | null | undefined): string {
  if (!amount) return ''
  return `${getCountryCurrency()} ${shorten(amount)}`
}

function shorten(amount: number): string {
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(2)}M`
  if (amount >= 100_000) return `${Math.round(amount / 1000)}K`
  return formatNumber(amount)
}
