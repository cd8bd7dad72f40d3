import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Country, Listing } from '../data/types'

/** Prices of actions and ad products for rental listings, in ad credits. Listings for sale cost twice as much. */
const prices: Record<Country, Record<string, number>> = {
  sg: { activate: 3, repost: 1, spotlight: 10, 'ranked-spotlight': 14, 'boost-v2': 6, zephra: 18, 'zephra-pro': 40 },
  my: { activate: 1, repost: 1, spotlight: 8, 'ranked-spotlight': 10, 'boost-v2': 4, zephra: 12 },
  th: { activate: 2, repost: 1, spotlight: 8, 'ranked-spotlight': 10, 'boost-v2': 4, zephra: 12 }
}

/** How many days a listing stays online after it is posted. */
export const daysPosted = 30

/** Maximum number of listings in a project that can have the ad product Zephra Pro at the same time. */
export const maxZephraProPerProject = 2

/** Returns the ad product that this listing gets at half price, if any. */
export const discountedProduct = ({ id }: Listing): string | undefined => (id % 5 === 0 ? 'boost-v2' : undefined)

/** Returns the price of every ad product for this listing. */
export function chargesOf(listing: Listing): Record<string, number> {
  const factor = listing.type === 'SALE' ? 2 : 1
  const charges = Object.fromEntries(
    Object.entries(prices[listing.country]).map(([product, price]) => [product, price * factor])
  )
  const product = discountedProduct(listing)
  if (!product) return charges
  const full = charges[product]!
  return { ...charges, [product]: full / 2, [`${product}_original`]: full, [`${product}_discount`]: full / 2 }
}

/** Converts ad credits to the given currency. One ad credit is worth five universal credits. */
export const inCurrency = (adCredits: number, currency: CurrencyTypeCode): number =>
  currency === CurrencyTypeCode.UniversalCredit ? adCredits * 5 : adCredits
