import { dayjs } from '@core/dates/dayjs'
import type { Edge, RentalTransaction, SalesTransaction } from '../../data/records'
import type { UnitInsightsData } from '../../data/UnitInsightsData'

/** Returns the sales or rentals that have both a price and a date. */
function completeTransactions<T extends SalesTransaction | RentalTransaction>(edges: readonly Edge<T>[] = []) {
  return edges
    .map(({ node }) => node)
    .filter(({ transactedPrice, contractDate }) => transactedPrice && contractDate)
    .map(({ transactedPrice, contractDate, areaSqft }) => ({
      transactionDate: MarketContextExtractor.formatTransactionDate(contractDate),
      price: transactedPrice,
      areaSqft: areaSqft ?? null
    }))
}

/** Collects listings, sales and rentals around a unit. */
export const MarketContextExtractor = {
  extractMarketContext(data: UnitInsightsData) {
    const similarActiveListings = MarketContextExtractor.extractSimilarActiveListings(data)
    const { pastSaleTransactions, pastRentalTransactions } = MarketContextExtractor.extractSimilarTransactions(data)
    if (similarActiveListings.length === 0 && !pastSaleTransactions && !pastRentalTransactions) return null
    return {
      similarActiveListings,
      similarTransactions: {
        pastSaleTransactions: pastSaleTransactions ?? [],
        pastRentalTransactions: pastRentalTransactions ?? []
      }
    }
  },

  extractSimilarActiveListings: ({ similarListings }: UnitInsightsData) =>
    similarListings.listings
      .filter(({ askingPrice }) => askingPrice)
      .map(({ areaSqft, size, bedrooms, bathrooms, address, projectName, askingPrice }) => ({
        sqft: areaSqft ?? size ?? null,
        unitType: MarketContextExtractor.formatUnitType(bedrooms, bathrooms),
        address: address ?? projectName ?? 'N/A',
        askingPrice
      })),

  extractSimilarTransactions(data: UnitInsightsData) {
    const sales = MarketContextExtractor.extractSalesTransactions(data)
    const rentals = MarketContextExtractor.extractRentalTransactions(data)
    return {
      pastSaleTransactions: sales.length > 0 ? sales : undefined,
      pastRentalTransactions: rentals.length > 0 ? rentals : undefined
    }
  },

  extractSalesTransactions: ({ similarSalesTransaction, tsotData }: UnitInsightsData) =>
    completeTransactions((similarSalesTransaction ?? tsotData)?.salesTransactionsSG.edges).map(
      ({ transactionDate, price: salePrice, areaSqft }) => ({ transactionDate, salePrice, areaSqft })
    ),

  extractRentalTransactions: ({ similarRentalTransaction, tsotRentalData }: UnitInsightsData) =>
    completeTransactions((similarRentalTransaction ?? tsotRentalData)?.rentalTransactionsSG.edges).map(
      ({ transactionDate, price: rentPrice, areaSqft }) => ({ transactionDate, rentPrice, areaSqft })
    ),

  formatUnitType: (bedrooms?: number, bathrooms?: number): string =>
    [bedrooms && `${bedrooms} Bed`, bathrooms && `${bathrooms} Bath`].filter(Boolean).join(' ') || 'Studio',

  /** Returns the month in English, such as "May 2024", whatever the app's language. */
  formatTransactionDate(text?: string): string {
    const date = dayjs(text ?? '').toDate()
    if (Number.isNaN(date.getTime())) return text ?? ''
    return date.toLocaleDateString('en-US', { month: 'short', year: 'numeric' })
  }
}
