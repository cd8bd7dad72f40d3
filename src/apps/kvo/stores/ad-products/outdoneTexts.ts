import { ProductTypes, UNABLE_COEXIST_WITH_ZEPHRA } from '../../base/constants/adProducts'
import type { FormatMessage } from '../../base/contexts/useLocalize'

interface Product {
  productType: string
  isActive?: boolean
  isAuto?: boolean
}

const nameOf = (productType: string) => {
  if (productType === ProductTypes.Zephra) return 'zephra'
  return productType.endsWith('spotlight') ? 'spotlight' : 'boost'
}

/**
 * Returns the warning that a product still renews after a better one has replaced it. The text names the product,
 * because "it" would refer to the better one.
 */
export const getStillRenewsText = ({ productType }: Product, formatMessage: FormatMessage): string =>
  formatMessage({ id: `ad_product.still_renews.${nameOf(productType)}` })

/** Returns a text about the active products that Zephra would replace. Empty if there are none. */
export const getOutdoneText = (products: readonly Product[] | null | undefined, formatMessage: FormatMessage): string =>
  (products ?? [])
    .filter(({ productType, isActive }) => isActive && UNABLE_COEXIST_WITH_ZEPHRA.includes(productType))
    .flatMap(product => [
      formatMessage({ id: `ad_product.outdone.${nameOf(product.productType) === 'boost' ? 'boost' : 'spotlight'}` }),
      ...(product.isAuto ? [getStillRenewsText(product, formatMessage)] : [])
    ])
    .join(' ')
