import { referenceData } from '../../../base/codes/referenceData'
import type { Quote } from '../../../base/quotes/Quote'

const { featured } = referenceData.productCodes

/** Returns the index of the initially selected duration. For a featured listing, that is its current duration. */
export function featureDurationIndex(
  quotes: readonly Quote[],
  productDuration?: number | null,
  productCode?: number | null
): number {
  const second = quotes.filter(quote => quote.productCode === featured)[1]
  if (productCode !== featured || !second) return 0
  return (second.productDuration ?? 0) > (productDuration ?? 0) ? 0 : 1
}
