import { referenceData } from '../codes/referenceData'
import { DateFormatter, type DateLike } from '../formats/DateFormatter'
import type { Quote } from './Quote'

const { featured, standard } = referenceData.productCodes

interface QuotedListing {
  upgrade?: readonly Quote[] | null
  expiryDate?: DateLike
}

/** Returns the quotes to feature a listing for `duration` days in a bulk upgrade. Prefers a quote with a promotion. */
export function featuredQuotesOf({ upgrade, expiryDate }: QuotedListing, duration: number) {
  const ofTier = upgrade?.filter(({ productCode }) => productCode === featured) ?? []
  const feature =
    ofTier.find(({ isPromo, promoBase }) => isPromo && promoBase?.productDuration === duration) ??
    ofTier.find(({ productDuration }) => productDuration === duration)
  const lastsLonger = feature && DateFormatter.productWithListingDate(expiryDate, [{ ...feature, selected: true }])
  return {
    feature,
    /** Quote that extends the listing. Undefined unless the listing would expire before the upgrade. */
    standard: lastsLonger ? upgrade?.find(({ productCode }) => productCode === standard) : undefined
  }
}

const idsOf = (...quotes: (Quote | undefined)[]) => quotes.flatMap(quote => quote?.quoteId ?? [])

/** Returns the quote IDs to feature a listing in a bulk upgrade. */
export function getFeaturedQuoteId(listing: QuotedListing, duration: number): string[] {
  const quotes = featuredQuotesOf(listing, duration)
  return idsOf(quotes.standard, quotes.feature)
}

/**
 * Returns the quote IDs to reactivate an expired listing in a bulk action, which always makes it a standard listing.
 */
export const getQuotesForBulkReactivateExpired = (upgrade?: readonly Quote[] | null): string[] =>
  idsOf(upgrade?.find(({ productCode }) => productCode === standard))
