import { referenceData } from '../codes/referenceData'
import { DateFormatter, type DateLike } from '../formats/DateFormatter'
import type { Quote } from './Quote'

const { featured, standard } = referenceData.productCodes

interface QuotedListing {
  upgrade?: readonly Quote[] | null
  expiryDate?: DateLike
}

/** Returns the quotes for featuring one of several listings for `duration` days, preferably with its promotion. */
export function featuredQuotesOf({ upgrade, expiryDate }: QuotedListing, duration: number) {
  const ofTier = upgrade?.filter(({ productCode }) => productCode === featured) ?? []
  const feature =
    ofTier.find(({ isPromo, promoBase }) => isPromo && promoBase?.productDuration === duration) ??
    ofTier.find(({ productDuration }) => productDuration === duration)
  const lastsLonger = feature && DateFormatter.productWithListingDate(expiryDate, [{ ...feature, selected: true }])
  return {
    feature,
    /** Extends the listing if it would expire before the upgrade. */
    standard: lastsLonger ? upgrade?.find(({ productCode }) => productCode === standard) : undefined
  }
}

const idsOf = (...quotes: (Quote | undefined)[]) => quotes.flatMap(quote => quote?.quoteId ?? [])

/** Returns the quote IDs for one of several listings that are featured together. */
export function getFeaturedQuoteId(listing: QuotedListing, duration: number): string[] {
  const quotes = featuredQuotesOf(listing, duration)
  return idsOf(quotes.standard, quotes.feature)
}

/** Expired listings that are reactivated in bulk become standard ones. */
export const getQuotesForBulkReactivateExpired = (upgrade?: readonly Quote[] | null): string[] =>
  idsOf(upgrade?.find(({ productCode }) => productCode === standard))
