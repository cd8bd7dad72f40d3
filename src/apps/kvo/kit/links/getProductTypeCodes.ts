import { first, type Query } from './parseQuery'

/** What filters of links call an ad product, and what the web page of My Listings calls it. */
const codes: Partial<Record<string, string>> = {
  isBoosted: 'boost_v2',
  isRankedSpotlight: 'ranked_spotlight',
  isPlumoraed: 'plumora',
  isPromotedListing: 'promoted_listing',
  isZephra: 'zephra',
  isSpotlight: 'spotlight'
}

/** The ad product that a link's "products" asks for; an empty text for none. */
export function getProductTypeCodes(products: Query[string] | undefined, isLegacyBoost = false): string {
  const filter = first(products) ?? ''
  if (filter === 'isBoosted' && isLegacyBoost) return 'boost'
  return Object.hasOwn(codes, filter) ? codes[filter]! : ''
}
