export interface ListingCost {
  listingId: string | number
  cost: number
}

type Ids = readonly string[]

/** Adds up the costs of listings, in total and by tier. Counts each listing once. */
export function getExtendQuote(
  items: readonly ListingCost[],
  standardIds: Ids = [],
  featuredIds: Ids = [],
  premiumIds: Ids = [],
  premiumPlusIds: Ids = []
) {
  const groups = [standardIds, featuredIds, premiumIds, premiumPlusIds]
  const costs = [0, 0, 0, 0]
  for (const { listingId, cost } of items) {
    const place = groups.findIndex(ids => ids.includes(String(listingId)))
    if (place >= 0) costs[place]! += cost
  }
  const [standardListingsCost = 0, featuredListingsCost = 0, premiumListingsCost = 0, premiumPlusListingsCost = 0] =
    costs
  return {
    listingsCost: costs.reduce((sum, cost) => sum + cost, 0),
    standardListingsCost,
    featuredListingsCost,
    premiumListingsCost,
    premiumPlusListingsCost
  }
}
