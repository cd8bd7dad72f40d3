import { referenceData } from '../../base/codes/referenceData'
import { NO_VALUE } from '../../base/listing-labels/get'
import type { MarketResponse } from './MARKET_ANALYTIC_QUERY'

const { premium, premiumPlus, featured, standard } = referenceData.productCodes

type PageRange = NonNullable<MarketResponse['maSRP']>['pageRange']

/** Returns the number of the first search results page that shows listings of this tier. */
export function maSrpPageRange(pageRange: PageRange, productCode: number): number | typeof NO_VALUE {
  if (!pageRange?.length) return NO_VALUE
  const startOf = (name: string) => pageRange.find(({ tier }) => tier?.toLowerCase() === name)?.pageStartBuffered
  if (productCode === premium || productCode === premiumPlus) return startOf('premium') || 1
  if (productCode === featured) return startOf('featured') ?? NO_VALUE
  if (productCode === standard) return startOf('standard') ?? NO_VALUE
  return 1
}
