import type { PriceInsightsRecord } from '../records'

/** Returns by how many percent a price exceeds the median of similar listings. Undefined if either is missing. */
export function comparePrice(price: number | undefined, insights: PriceInsightsRecord): number | undefined {
  const { similarListingCount, similarListings } = insights
  const median = similarListings?.medianPrice
  return price && similarListingCount > 0 && median ? Math.round((price / median - 1) * 100) : undefined
}
