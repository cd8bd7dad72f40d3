/** One of the agent's listings with what it brought in over the chosen period. */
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
  /** Square feet; square metres in Thailand. */
  propertySize?: number
  /** As `propertySize`. */
  landSize?: number
}

export interface ListingPerformancePage {
  /** Missing where there are none. */
  data?: ListingPerformance[]
  /** Of all pages together; the first page has the number 1. */
  total?: number
}
