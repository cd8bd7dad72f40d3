import { ProductTypes } from '../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../base/constants/build'
import { getProductCharge } from './charges'
import { getProductFromListing } from './products'

/** The parts of a listing that show what its ad products cost, and which are active. */
export interface ListingAdProducts {
  charges?: Record<string, number> | null
  products?: readonly { productType: string; isActive: boolean }[] | null
}

/** Thai agents get some reposts for free. Paid ones have another name. */
export function getIsPaidRepost(
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products']
): boolean {
  const repost = getProductFromListing(products, ProductTypes.Repost)
  return COUNTRY === Countries.Th && !!repost && (getProductCharge(charges, repost) ?? 0) > 0
}
