import type { OverviewCards } from '@feature/unified-lpi/enums'

/** Dates are strings such as "2026-01-05". */
export interface DateRange {
  startDate?: string
  endDate?: string
}

export const productFlags = ['zephra', 'zephraPro', 'featured', 'repost', 'promoted', 'boost'] as const
/** Ad products that were active on a day. */
export type ProductFlags = Record<(typeof productFlags)[number], boolean>

interface TrendPoint extends Record<OverviewCards, number>, Partial<ProductFlags> {
  date: string
  ingestedAt?: string
}

/** Performance of one listing in a period. */
export interface ListingPerformanceOverview {
  totalImpressions: number
  totalViews: number
  totalLeads: number
  dateRange: DateRange
  /** When the data was collected. */
  ingestedAt?: string
  trendData: TrendPoint[]
  adProductDates?: Record<keyof ProductFlags, string[]>
}

/** Days on which the price changed. */
export interface ListingPerformanceUpdates {
  listingId: string
  country: string
  priceUpdateDates: string[]
}

/** Size of the area in which similar listings were found, as a resolution of the H3 grid. */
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

/** A listing in the listing service's format. When saving, also send the fields that the app doesn't know. */
export interface ListingRecord {
  id: number
  price: { value: number; [name: string]: unknown }
  [name: string]: unknown
}
