import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Country, Listing } from '../data/types'

/** In ad credits, on a home for rent. */
const prices: Record<Country, Record<string, number>> = {
  sg: { activate: 3, repost: 1, spotlight: 10, 'ranked-spotlight': 14, 'boost-v2': 6, zephra: 18, 'zephra-pro': 40 },
  my: { activate: 2, repost: 1, spotlight: 8, 'boost-v2': 4, zephra: 12 },
  th: { activate: 2, repost: 1, spotlight: 8, 'boost-v2': 4, zephra: 12 }
}

/** How many days a listing stays on a marketplace once it is posted there. */
export const daysPosted = 30

/** What every service charges for this listing, by ad product. */
export function chargesOf({ country, type }: Listing): Record<string, number> {
  const factor = type === 'SALE' ? 2 : 1
  return Object.fromEntries(Object.entries(prices[country]).map(([product, price]) => [product, price * factor]))
}

/** Universal credits are smaller coins. */
export const inCurrency = (adCredits: number, currency: CurrencyTypeCode): number =>
  currency === CurrencyTypeCode.UniversalCredit ? adCredits * 5 : adCredits
