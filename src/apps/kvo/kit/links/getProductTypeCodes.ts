import { first, type Query } from './parseQuery'

/** Product codes for the My Listings web page. The keys are the names of the products in links. */
const codes: Partial<Record<string, string>> = {
  isBoosted: 'boost_v2',
  isRankedSpotlight: 'ranked_spotlight',
  isPlumoraed: 'plumora',
  isPromotedListing: 'promoted_listing',
  isZephra: 'zephra',
  isSpotlight: 'spotlight'
}

/** Returns the product code for a link's "products" parameter, or an empty string if there is none. */
export function getProductTypeCodes(products: Query[string] | undefined, isLegacyBoost = false): string {
  const filter = first(products) ?? ''
  if (filter === 'isBoosted' && isLegacyBoost) return 'boost'
  return Object.hasOwn(codes, filter) ? codes[filter]! : ''
}
