import type { ListingPerformanceInsightsService } from '../ListingPerformanceInsightsService'

/** Parses the new price that the agent has typed. Returns 0 if the field is empty. */
export const proposedPrice = ({ newSellingPrice }: ListingPerformanceInsightsService): number =>
  Number(newSellingPrice.replaceAll(',', ''))
