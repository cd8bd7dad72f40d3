import { PropertyTypeGroup } from '../../../../base/constants/transactions'
import type { Aggregation } from '../../data/records'
import type { UnitInsightsData } from '../../data/UnitInsightsData'

function mediansOf(response?: Aggregation) {
  if (!response) return undefined
  const { trend, ...medians } = response.overallAggregation
  return medians
}

/** Collects a unit's estimated price, its last sale, and the median prices in its project. */
export const PricingDataExtractor = {
  extractPricingData(data: UnitInsightsData) {
    const { unitValuationEstimates, tsotData, projectDetails, pastTransactionsForAiSummary } = data
    if (!unitValuationEstimates) return undefined
    const { results, ...estimate } = unitValuationEstimates
    const { transactedPrice, psf, contractDate } = tsotData?.salesTransactionsSG.edges[0]?.node ?? {}
    return {
      valuationInfo: results.valuation_info,
      estimate,
      // HDB records don't identify single flats, so there is no last sale of this one.
      lastSale:
        projectDetails?.property_type_group === PropertyTypeGroup.Hdb
          ? undefined
          : { transactedPrice, psf, contractDate },
      projectSales: mediansOf(pastTransactionsForAiSummary.SALES),
      projectRentals: mediansOf(pastTransactionsForAiSummary.RENTALS)
    }
  }
}
