import { readMarketTime } from '../../base/dates/marketTime'
import type { AdProduct } from '../../stores/listings/Listing'

/** Remaining value of an ad product that is already running on the listing. */
export interface DiscountSource {
  /** Credits charged for the running product. Undefined if unknown. */
  value?: number
  /** Number of booked days, of which `prorate` have passed. */
  base?: number
  prorate?: number
}

const week = 7

export function getProductDiscountSource(
  products: readonly AdProduct[] | null | undefined,
  productType: string
): DiscountSource | undefined {
  const product = products?.find(each => each.productType === productType && each.isActive)
  const end = readMarketTime(product?.endDate)
  if (!product || !end) return undefined
  const left = Math.max(0, Math.round(end.diff(new Date(), 'day', true)))
  const base = Math.max(week, left)
  return { value: product.creditsCharged ?? undefined, base, prorate: base - left }
}

export const remainingDays = ({ base = 0, prorate = 0 }: DiscountSource = {}): number => base - prorate
