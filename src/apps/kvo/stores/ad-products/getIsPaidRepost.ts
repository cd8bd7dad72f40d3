import { ProductTypes } from '../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../base/constants/build'
import { getProductCharge } from './charges'
import { getProductFromListing } from './products'

/** Prices and ad products of a listing. */
export interface ListingAdProducts {
  charges?: Record<string, number> | null
  products?: readonly { productType: string; isActive: boolean }[] | null
}

/**
 * Whether this is a paid repost in Thailand. Some reposts are free there, so the texts name the paid ones differently.
 */
export function getIsPaidRepost(
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products']
): boolean {
  const repost = getProductFromListing(products, ProductTypes.Repost)
  return COUNTRY === Countries.Th && !!repost && (getProductCharge(charges, repost) ?? 0) > 0
}
