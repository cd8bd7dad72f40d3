import type { ListingPerformanceInsightsService } from '../ListingPerformanceInsightsService'

/** Returns the price that the agent has typed, or 0 without one. */
export const proposedPrice = ({ newSellingPrice }: ListingPerformanceInsightsService): number =>
  Number(newSellingPrice.replaceAll(',', ''))
