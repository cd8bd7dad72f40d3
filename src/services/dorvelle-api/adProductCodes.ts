/** The type of credit that pays for an ad product. */
export const CurrencyTypeCode = {
  AdCredit: 'ad_credit',
  UniversalCredit: 'universal_credit'
} as const
export type CurrencyTypeCode = (typeof CurrencyTypeCode)[keyof typeof CurrencyTypeCode]

export const ProductTypeCode = {
  Activate: 'activate',
  Repost: 'repost'
} as const
export type ProductTypeCode = (typeof ProductTypeCode)[keyof typeof ProductTypeCode]

/** The ad products whose prices can be requested. */
export const ProductGroupTypeCode = ProductTypeCode
export type ProductGroupTypeCode = ProductTypeCode

export const ProductTierCode = {
  Standard: 'standard',
  Feature: 'feature',
  Premium: 'premium',
  PremiumPlus: 'premium_plus'
} as const
export type ProductTierCode = (typeof ProductTierCode)[keyof typeof ProductTierCode]

export const ProductPeriodCode = { Day: 'day' } as const
export type ProductPeriodCode = (typeof ProductPeriodCode)[keyof typeof ProductPeriodCode]
