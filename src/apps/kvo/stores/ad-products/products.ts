import {
  AD_PRODUCTS_CONFIG,
  type ProductKey,
  ProductTypes,
  UNABLE_COEXIST_WITH_ZEPHRA
} from '../../base/constants/adProducts'
import { selectByMarket } from '../../base/constants/build'
import type { FeatureFlags } from '../../base/constants/features'
import { readMarketTime } from '../../base/dates/marketTime'
import { getIsSpotlightProductHidden } from './spotlight'

interface Product {
  productType: string
  isActive: boolean
  isAuto?: boolean
  isDisabled?: boolean
  /** Whether the product is paused. Only set for auto-repost. */
  isPaused?: boolean
}

type Products<P> = readonly P[] | null | undefined
type Flags = FeatureFlags | null | undefined

export const getProductFromListing = <P extends { productType: string }>(
  products: Products<P>,
  type: string
): P | undefined => products?.find(({ productType }) => productType === type)

/** Whether the product is running, even if a better product currently overrides it (`isActive` is then false). */
export const isProductRunning = ({ isActive, isDisabled, endDate }: Partial<Product> & { endDate?: string | null }) =>
  isActive === true || (isDisabled === true && readMarketTime(endDate)?.isAfter(new Date()) === true)

export const isProductActive = (
  products: Products<{ productType: string; isActive?: boolean }>,
  type: string
): boolean => getProductFromListing(products, type)?.isActive === true

/** Older versions of ad products, by newer version. They aren't sold any more, but some are still active and renew. */
const olderVersions: Partial<Record<string, string>> = {
  [ProductTypes.BoostV2]: ProductTypes.Boost,
  [ProductTypes.RankedSpotlight]: ProductTypes.Spotlight
}

/** Returns the listing's product with this key, or its older version if only the older version is active. */
export function getProductByKey<P extends { productType: string; isActive?: boolean }>(
  key: ProductKey,
  { products }: { products?: Products<P> }
): P | undefined {
  const type = selectByMarket(AD_PRODUCTS_CONFIG)[key]?.type
  const product = type && getProductFromListing(products, type)
  const olderVersion = products?.find(each => each.isActive && type && each.productType === olderVersions[type])
  return olderVersion && !product?.isActive ? olderVersion : product
}

export const getIsProductPaused = ({ isPaused }: Pick<Product, 'isPaused'>): boolean => isPaused === true

/** Products that can't be bought while another product is active, by the type of the active one. */
const outdone: Partial<Record<string, readonly string[]>> = {
  [ProductTypes.Zephra]: UNABLE_COEXIST_WITH_ZEPHRA,
  [ProductTypes.ZephraPro]: [...UNABLE_COEXIST_WITH_ZEPHRA, ProductTypes.Zephra]
}

/** Whether the product can't be bought for the listing now. */
export function getIsProductDisabled(
  product: Product,
  listing: { products?: Products<Product> },
  flags: Flags
): boolean {
  const { productType, isDisabled } = product
  const isOutdone = listing.products?.some(each => each.isActive && outdone[each.productType]?.includes(productType))
  const isDiscontinued = productType.endsWith('spotlight') && getIsSpotlightProductHidden(flags, listing)
  return isDisabled === true || isOutdone === true || isDiscontinued
}

/** Whether the product renews automatically. Renewals cost credits even while a better product overrides this one. */
export const getIsProductAuto = ({ isAuto }: Pick<Product, 'isAuto'>): boolean => isAuto === true
