import type { ListingPerformanceInsightsService } from '../ListingPerformanceInsightsService'

/** What the agent has typed, as a number. Nothing typed is 0. */
export const proposedPrice = ({ newSellingPrice }: ListingPerformanceInsightsService): number =>
  Number(newSellingPrice.replaceAll(',', ''))
