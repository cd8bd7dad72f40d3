/** One of the agent's listings, and its performance in the selected period. */
export interface ListingPerformance {
  listingId: string
  propertyName?: string
  transactionType: 'SALE' | 'RENT'
  /** YYYY-MM-DD */
  listedDate?: string
  price: number
  coverImageUrl?: string
  impressions: number
  views: number
  leads: number
  region?: string
  district?: string
  area?: string
  propertyType: string
  bedrooms?: number
  /** In square feet, or square metres in Thailand. */
  propertySize?: number
  /** In the same unit as `propertySize`. */
  landSize?: number
}

export interface ListingPerformancePage {
  /** Missing if there are no listings. */
  data?: ListingPerformance[]
  /** Total number of listings. Pages are counted from 1. */
  total?: number
}
