import { ProductTypes } from '../../base/constants/adProducts'
import { textIdOr } from '../../base/localization/messages'
import { getIsPaidRepost, type ListingAdProducts } from './getIsPaidRepost'

/** Returns the ID of the text that says when the product was last active. */
export function getExpiryMessageId({ charges, products }: ListingAdProducts, { productType }: { productType: string }) {
  const isPaid = productType === ProductTypes.Repost && getIsPaidRepost(charges, products)
  return textIdOr(`ad_product.last-${isPaid ? 'paid-' : ''}${productType}`, 'ad_product.last-other')
}
