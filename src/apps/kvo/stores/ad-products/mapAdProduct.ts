import { type ProductType, ProductTypes } from '../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { adProducts } from '../../base/texts/en/adProducts'

const boost = { icon: 'kvo-boost', nameId: 'ad_product.boost' } as const
const spotlight = { icon: 'kvo-spotlight', nameId: 'ad_product.spotlight' } as const

const displays = {
  [ProductTypes.Repost]: { icon: 'kvo-arrow-double-to-top', nameId: 'ad_product.repost' },
  [ProductTypes.AutoRepost]: { icon: 'kvo-clock', nameId: 'ad_product.auto_repost' },
  [ProductTypes.Boost]: boost,
  [ProductTypes.BoostV2]: boost,
  [ProductTypes.Spotlight]: spotlight,
  [ProductTypes.RankedSpotlight]: spotlight,
  [ProductTypes.Zephra]: { icon: 'kvo-social-cast', nameId: 'ad_product.zephra' },
  [ProductTypes.ZephraPro]: { icon: 'kvo-social-cast', nameId: 'ad_product.zephra_pro' },
  [ProductTypes.Premium]: { icon: 'kvo-star', nameId: 'ad_product.premium' }
} as const satisfies Partial<Record<ProductType, { icon: string; nameId: keyof typeof adProducts }>>

type ProductDisplay = (typeof displays)[keyof typeof displays]

/** Name and icon of an ad product, and the keys of its prices in a listing's charges. */
export interface MappedAdProduct {
  productType: string
  /** Glyph of the icon font. */
  icon?: ProductDisplay['icon']
  nameId?: ProductDisplay['nameId']
  chargesKey: string
  /** Key of the price before the discount. */
  originalChargesKey: string
}

export function mapAdProduct(productType: string): MappedAdProduct {
  // An auto-repost costs as much as a repost.
  const chargesKey = productType === ProductTypes.AutoRepost ? ProductTypes.Repost : productType
  return {
    ...(Object.hasOwn(displays, productType) && displays[productType as keyof typeof displays]),
    productType,
    chargesKey,
    originalChargesKey: `${chargesKey}_original`
  }
}

/** Returns the text ID of the product's name. Thai agents get some reposts for free, so paid ones have another name. */
export function getProductDisplayedNameId({ productType, nameId }: MappedAdProduct, charge?: number | null) {
  const isPaidRepost = COUNTRY === Countries.Th && productType === ProductTypes.Repost && Number(charge) > 0
  return isPaidRepost ? 'ad_product.paid_repost' : (nameId ?? 'ad_product.other')
}
