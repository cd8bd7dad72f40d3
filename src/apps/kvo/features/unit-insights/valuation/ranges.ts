import { formatNumber } from '@core/numbers/formatNumber'
import { formatPrice } from '../../../base/formats/formatPrice'
import { ValuationDisplayMode } from './choices'

interface DisplayedEstimate {
  areaSqft: number
  minPrice: number
  maxPrice: number
}

const MOST_LINES = 50

function shorten(price: number): string {
  if (price >= 1_000_000) return `S$ ${(price / 1_000_000).toFixed(2)}M`
  return price >= 1000 ? `S$ ${Math.round(price / 1000)}K` : `S$ ${Math.round(price)}`
}

/** Formats the estimates for each size of a project's homes. */
export function formatValuationEstimatesForUI(
  estimates?: readonly DisplayedEstimate[],
  mode: ValuationDisplayMode = ValuationDisplayMode.Currency
): { label: string; range: string }[] {
  return (estimates ?? []).slice(0, MOST_LINES).map(({ areaSqft, minPrice, maxPrice }) => {
    const psf = (price: number) => `S$ ${formatNumber(Math.round(price / areaSqft))}`
    return {
      label: `${formatNumber(areaSqft)} sqft`,
      range:
        mode === ValuationDisplayMode.Psf
          ? `${psf(minPrice)} - ${psf(maxPrice)} psf`
          : `${shorten(minPrice)} - ${shorten(maxPrice)}`
    }
  })
}

/** Formats an estimate's price range, in total or per square foot. Empty if the minimum or maximum is missing. */
export function formatValuationPriceRange(
  estimate: { minPsf?: number; maxPsf?: number } | null | undefined,
  showPsf: boolean,
  areaSqft = 0
): string {
  const [low, high] = [estimate?.minPsf, estimate?.maxPsf].map((psf = 0) => (showPsf ? psf : psf * areaSqft))
  return low && high ? `${formatPrice(low)} - ${formatPrice(high)}` : ''
}
