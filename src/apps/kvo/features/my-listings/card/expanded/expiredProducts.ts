import { ProductTypes } from '../../../../base/constants/adProducts'
import { LIST_PRODUCT_EXPIRY_IGNORE_LIST, LIST_PRODUCT_EXPIRY_ORDER } from '../../../../base/constants/listingCard'
import { ListingStatusCodes } from '../../../../base/constants/listings'
import { readMarketTime } from '../../../../base/dates/marketTime'
import type { Listing } from '../../../../stores/listings/Listing'

export interface EndedProduct {
  productType: string
  /** Unix time in seconds. */
  time: number
}

/** Returns a live listing's expired ad products and its last repost, in the order in which the card shows them. */
export function expiredProducts({ statusCode, latestProducts, dates }: Listing): EndedProduct[] {
  if (statusCode !== ListingStatusCodes.Active) return []
  const reposted = dates?.lastPosted?.unix
  const ended = (latestProducts ?? []).flatMap(({ productType, isActive, endDate }) => {
    const time = readMarketTime(endDate)?.unix()
    return isActive || time === undefined ? [] : [{ productType, time }]
  })
  return [...ended, ...(reposted ? [{ productType: ProductTypes.Repost, time: reposted }] : [])]
    .filter(({ productType }) => !LIST_PRODUCT_EXPIRY_IGNORE_LIST.includes(productType))
    .sort((a, b) => orderOf(a) - orderOf(b))
}

const orderOf = ({ productType }: EndedProduct) => LIST_PRODUCT_EXPIRY_ORDER.indexOf(productType)

/** Returns the ad products in display order: the last one, which is the most powerful, is shown second. */
export function inStripOrder<P>(products: readonly P[]): P[] {
  if (products.length < 3) return [...products]
  const [first, ...rest] = products
  return [first!, rest.at(-1)!, ...rest.slice(0, -1)]
}
