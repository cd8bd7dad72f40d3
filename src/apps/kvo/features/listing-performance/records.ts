import type { OverviewCards } from '@feature/unified-lpi/enums'

/** Days are texts such as "2026-01-05". */
export interface DateRange {
  startDate?: string
  endDate?: string
}

export const productFlags = ['zephra', 'zephraPro', 'featured', 'repost', 'promoted', 'boost'] as const
/** The ad products that ran on a day. */
export type ProductFlags = Record<(typeof productFlags)[number], boolean>

interface TrendPoint extends Record<OverviewCards, number>, Partial<ProductFlags> {
  date: string
  ingestedAt?: string
}

/** What one listing has brought in over some days. */
export interface ListingPerformanceOverview {
  totalImpressions: number
  totalViews: number
  totalLeads: number
  dateRange: DateRange
  /** When the figures were counted. */
  ingestedAt?: string
  trendData: TrendPoint[]
  adProductDates?: Record<keyof ProductFlags, string[]>
}

/** The days on which the price has changed. */
export interface ListingPerformanceUpdates {
  listingId: string
  country: string
  priceUpdateDates: string[]
}

/** How large the neighbourhood is that similar listings were taken from. */
export const ResolutionLevel = { H3Res8: 'h3_res_8', H3Res7: 'h3_res_7' } as const
export type ResolutionLevel = (typeof ResolutionLevel)[keyof typeof ResolutionLevel]

export interface PriceInsightsRecord {
  listingId: string
  timePeriod: string
  viewPerformance: string
  impressionPerformance: string
  similarListingCount: number
  similarListings: {
    minPrice: number
    maxPrice: number
    medianPrice: number
    similarListingIds: number[]
    minPsf: number
    maxPsf: number
    medianPsf: number
  }
  createdDate: string
  level: ResolutionLevel
}

/** A listing as the listing service keeps it. It goes back whole: what the app does not know stays. */
export interface ListingRecord {
  id: number
  price: { value: number; [name: string]: unknown }
  [name: string]: unknown
}
