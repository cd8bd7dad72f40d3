import { ProductTypes } from '../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../base/constants/build'
import { getProductCharge } from './charges'
import { getProductFromListing } from './products'

/** What of a listing tells how it is sold. */
export interface Sold {
  charges?: Record<string, number> | null
  products?: readonly { productType: string; isActive: boolean }[] | null
}

/** Thai agents have some reposts for free; those that they pay for go by another name. */
export function getIsPaidRepost(charges: Sold['charges'], products: Sold['products']): boolean {
  const repost = getProductFromListing(products, ProductTypes.Repost)
  return COUNTRY === Countries.Th && !!repost && (getProductCharge(charges, repost) ?? 0) > 0
}
