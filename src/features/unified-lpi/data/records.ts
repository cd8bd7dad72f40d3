import type { Region } from '@service/defaults'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import type { FeedbackRating } from '../enums'

/** First and last day of a range, as YYYY-MM-DD. */
export interface DateRange {
  startDate: string | null
  endDate: string | null
}

export interface OverviewRequest {
  country: Region
  listingId: string
  agentId: string
  start_date?: string
  end_date?: string
}

export interface LeadSplitRequest {
  locale: string
  country_code: Region
  agentId: string
  marketplace: Marketplace
  listingId: string
  startDate?: string
  endDate?: string
}

export interface ViewsBreakdownRequest {
  agentId: string
  country_code: Region
  listingId: string
  startDate?: string
  endDate?: string
}

export interface PriceInsightsRequest {
  listingId: string
  country?: Region
  /** In days. */
  dateRange?: number
  includePSFData?: boolean
}

export interface PriceChangeRequest {
  region: Region
  agentId: string
  listingId: string
  fromDate?: string
  toDate?: string
}

export interface BuyerSearchRecommendationRequest {
  region: Region
  agentId: string
  listingId: string
  /** In days. */
  dateRange: number
}

export interface LpiFeedback {
  rating?: FeedbackRating
  comment: string
}

/** A listing's numbers for one day. The flags show which ad products were active. */
export interface LpiTrendPoint {
  date: string
  impressions?: number
  views?: number
  leads?: number
  zephra?: boolean
  zephraPro?: boolean
  featured?: boolean
  repost?: boolean
  promoted?: boolean
  boost?: boolean
  plumora?: boolean
  ingestedAt?: string
}

export interface LpiOverview {
  totalImpressions: number
  totalViews: number
  totalLeads: number
  trendData?: LpiTrendPoint[] | null
  /** When the service last updated the numbers. May be empty. */
  ingestedAt: string
}

export type LeadSource = 'WHATSAPP' | 'WHATSAPP2' | 'PHONE_REVEAL' | 'CALL' | 'EMAIL' | 'LINE'

export interface LeadSplit {
  totalLeads: number
  sources?: Partial<Record<LeadSource, number>>
}

export interface ViewsBreakdown {
  summary?: Partial<
    Record<
      | 'totalGalleryCount'
      | 'totalFloorPlanCount'
      | 'totalMapCount'
      | 'totalDescriptionCount'
      | 'totalShortlistCount'
      | 'totalShareCount',
      number
    >
  >
}

/** Asking prices of similar listings. */
export interface LpiPriceInsights {
  similarListingCount?: number | null
  similarListings?: { minPrice?: number; maxPrice?: number; medianPrice?: number } | null
}

export interface PriceChange {
  date: string
  oldPrice?: number | null
  newPrice?: number | null
}

export interface LpiPriceChange {
  data?: PriceChange[]
}

export interface BuyerSearchSlot {
  /** Such as "SATURDAY". */
  dayOfWeek: string
  /** Such as "19:30". */
  startTime: string
  endTime: string
}

export interface BuyerSearchRecommendation {
  data?: { slots?: BuyerSearchSlot[] }
}

/** Data about the listing itself, for the header. */
export interface ListingMeta {
  title?: string
  imageUrl?: string
  address?: string
  beds?: number
  baths?: number
  floorArea?: string
  propertyTypeText?: string
  saleTypeText?: string
  price?: string
  daysOnMarket?: number
  parkingSpots?: number
  extraRooms?: number
  listingUrl?: string
}
