import { ProductTypes } from '../../../base/constants/adProducts'
import { getDiscountPercentage, getProductCharge } from '../../../stores/ad-products/charges'
import { mapAdProduct } from '../../../stores/ad-products/mapAdProduct'
import { getProductFromListing, isProductActive } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { ACTIONS, type RankAction } from './constants'

type PricedListing = Pick<Listing, 'products' | 'charges' | 'pricingInfo'>

const productTypes: Partial<Record<RankAction, string>> = {
  [ACTIONS.REPOST]: ProductTypes.Repost,
  [ACTIONS.ZEPHRA]: ProductTypes.Zephra
}

export const productOf = ({ products }: Pick<Listing, 'products'>, action: RankAction) => {
  const type = productTypes[action]
  return type ? getProductFromListing(products, type) : undefined
}

/** Returns what the action will cost, which is 0 if the product is already running. */
export function getExpectedCredit(listing: PricedListing, action: RankAction): number {
  const product = productOf(listing, action)
  if (!product || product.isActive) return 0
  const { charges, pricingInfo } = listing
  const topUp = pricingInfo?.[mapAdProduct(product.productType).chargesKey]?.topupCharges
  return (!getDiscountPercentage(charges, product) && topUp) || (getProductCharge(charges, product) ?? 0)
}

/** Returns the name of the product for analytics. */
export function getCreditProduct({ products }: Pick<Listing, 'products'>, action: RankAction): string | undefined {
  if (action === ACTIONS.ZEPHRA) return 'Zephra'
  if (action !== ACTIONS.REPOST) return undefined
  if (isProductActive(products, ProductTypes.Zephra)) return 'Zephra-Repost'
  return isProductActive(products, ProductTypes.BoostV2) ? 'Boost-Repost' : 'Repost'
}
