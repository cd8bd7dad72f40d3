import { referenceData } from '../codes/referenceData'
import { DateFormatter, type DateLike } from '../formats/DateFormatter'
import type { Quote } from './Quote'

const { featured, standard } = referenceData.productCodes

interface QuotedListing {
  upgrade?: readonly Quote[] | null
  expiryDate?: DateLike
}

/** What a listing takes when many are featured for so many days: the promotion for that duration, if it has one. */
export function featuredQuotesOf({ upgrade, expiryDate }: QuotedListing, duration: number) {
  const ofTier = upgrade?.filter(({ productCode }) => productCode === featured) ?? []
  const feature =
    ofTier.find(({ isPromo, promoBase }) => isPromo && promoBase?.productDuration === duration) ??
    ofTier.find(({ productDuration }) => productDuration === duration)
  const lastsLonger = feature && DateFormatter.productWithListingDate(expiryDate, [{ ...feature, selected: true }])
  return {
    feature,
    /** The listing itself, where it would end sooner. */
    standard: lastsLonger ? upgrade?.find(({ productCode }) => productCode === standard) : undefined
  }
}

const idsOf = (...quotes: (Quote | undefined)[]) => quotes.flatMap(quote => quote?.quoteId ?? [])

/** What is sent for one of many listings that are featured together. */
export function getFeaturedQuoteId(listing: QuotedListing, duration: number): string[] {
  const quotes = featuredQuotesOf(listing, duration)
  return idsOf(quotes.standard, quotes.feature)
}

/** Expired listings that come back together are standard ones. */
export const getQuotesForBulkReactivateExpired = (upgrade?: readonly Quote[] | null): string[] =>
  idsOf(upgrade?.find(({ productCode }) => productCode === standard))
