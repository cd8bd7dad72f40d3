import { settings } from '@platform/build/settings'
import type { Country } from './build'

export const AD_PRODUCT_DEFAULT_TIME = settings.adProductDefaultTime

/** Codes of ad products, of their original prices (`…Original`), and of their discounts in percent (`…Discount`). */
export const ProductTypes = {
  Spotlight: 'spotlight',
  SpotlightOriginal: 'spotlight_original',
  SpotlightDiscount: 'spotlight_discount',
  RankedSpotlight: 'ranked-spotlight',
  RankedSpotlightOriginal: 'ranked-spotlight_original',
  RankedSpotlightDiscount: 'ranked-spotlight_discount',
  BoostV2: 'boost-v2',
  BoostV2Original: 'boost-v2_original',
  BoostV2Discount: 'boost-v2_discount',
  Boost: 'boost',
  Repost: 'repost',
  RepostOriginal: 'repost_original',
  RepostDiscount: 'repost_discount',
  AutoRepost: 'auto-repost',
  Activate: 'activate',
  Premium: 'premium',
  PremiumOriginal: 'premium_original',
  PremiumDiscount: 'premium_discount',
  Zephra: 'zephra',
  ZephraOriginal: 'zephra_original',
  ZephraDiscount: 'zephra_discount',
  ZephraPro: 'zephra-pro',
  ZephraProOriginal: 'zephra-pro_original',
  ZephraProDiscount: 'zephra-pro_discount'
} as const
export type ProductType = (typeof ProductTypes)[keyof typeof ProductTypes]

/** Ad products that can't be active on a listing together with the ad product Zephra. */
export const UNABLE_COEXIST_WITH_ZEPHRA: readonly string[] = [
  ProductTypes.Boost,
  ProductTypes.BoostV2,
  ProductTypes.Spotlight,
  ProductTypes.RankedSpotlight
]

export const ProductKeys = {
  Spotlight: 'spotlight',
  Boost: 'boost',
  Repost: 'repost',
  AutoRepost: 'auto-repost',
  Activate: 'activate',
  Zephra: 'zephra',
  ZephraPro: 'zephra-pro'
} as const
export type ProductKey = (typeof ProductKeys)[keyof typeof ProductKeys]

/** Codes of ad products in the performance and dashboard services. */
export const AdProductTypeCodes = {
  BoostV2: 'boost_v2',
  Spotlight: 'spotlight',
  RankedSpotlight: 'ranked_spotlight',
  Zephra: 'zephra',
  PromotedListing: 'promoted_listing',
  Boost: 'boost',
  Plumora: 'plumora'
} as const

export interface AdProductConfig {
  /** Type of the product in a listing's `products`. */
  type: ProductType
  /** Key of the product's price in a listing's charges. */
  chargesKey: ProductType
  nameStrResId: string
  isAvailable?: boolean
}

const repost: AdProductConfig = { type: 'repost', chargesKey: 'repost', nameStrResId: 'ad_product.repost' }

const common = {
  [ProductKeys.Repost]: repost,
  [ProductKeys.AutoRepost]: {
    type: 'auto-repost',
    chargesKey: 'repost',
    nameStrResId: 'ad_product.auto_repost',
    isAvailable: true
  },
  [ProductKeys.Boost]: { type: 'boost-v2', chargesKey: 'boost-v2', nameStrResId: 'ad_product.boost' },
  [ProductKeys.Spotlight]: {
    type: 'ranked-spotlight',
    chargesKey: 'ranked-spotlight',
    nameStrResId: 'ad_product.spotlight'
  },
  [ProductKeys.Zephra]: { type: 'zephra', chargesKey: 'zephra', nameStrResId: 'ad_product.zephra' }
} satisfies Partial<Record<ProductKey, AdProductConfig>>

const activate: AdProductConfig = { type: 'activate', chargesKey: 'activate', nameStrResId: 'ad_product.activate' }

/** Ad products of each market, in the order of the menus. */
export const AD_PRODUCTS_CONFIG: Record<Country, Partial<Record<ProductKey, AdProductConfig>>> = {
  sg: {
    ...common,
    [ProductKeys.ZephraPro]: { type: 'zephra-pro', chargesKey: 'zephra-pro', nameStrResId: 'ad_product.zephra_pro' },
    [ProductKeys.Activate]: activate
  },
  // In Malaysia, an expired listing is reactivated by a repost, at the price of a repost.
  my: { ...common, [ProductKeys.Activate]: { ...repost, type: 'activate' } },
  th: { ...common, [ProductKeys.Activate]: activate }
}
