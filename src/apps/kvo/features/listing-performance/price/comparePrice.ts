import type { PriceInsightsRecord } from '../records'

/** By how many percent a price lies above those of similar listings. There is no answer without both. */
export function comparePrice(price: number | undefined, insights: PriceInsightsRecord): number | undefined {
  const { similarListingCount, similarListings } = insights
  const median = similarListings?.medianPrice
  return price && similarListingCount > 0 && median ? Math.round((price / median - 1) * 100) : undefined
}
