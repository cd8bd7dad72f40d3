import type { ListingStatus } from '../dorvelle-api/ListingStatus'

/** In seconds since 1970. */
interface Moment {
  unix: number
}

/** An ad product that runs on a listing, or ran last. */
export interface ListingProduct {
  /** Such as "boost-v2". */
  productType: string
  isActive: boolean
  /** Is booked again each week. */
  isAuto?: boolean
  /** So far. */
  creditsCharged?: number
  durationInWeeks?: number
  /** Local times without a zone, as in "2026-06-15T09:30:00". */
  startDate: string
  endDate: string
}

export interface AutoRepostSchedule {
  id: number
  statusCode: 'ACTIVE' | 'SCHEDULED' | 'PAUSED'
  creditsUsed: number
  startDate: string
  endDate: string
  /** Days between two reposts, in place of weekdays. */
  recurring?: number
  /** Weekdays from 0 for Sunday, and times as in "09:30". */
  schedules: { days: number[]; times: string[] }[]
  pauseInfo?: { text: string }
}

/** What was reported about a listing, and its agent is asked about. */
export interface ListingPromptInfo {
  type?: 'NLA_WARNING_PROMPT' | 'NLA_CONFIRMED_PROMPT' | 'IN_OFFER_PROMPT' | 'NONE'
  source?: 'INTERNAL' | 'ORGANIC'
  endDate?: string
}

export interface PricingInfo {
  /** Against the usual price: "very-low", "low", "high" or "very-high". */
  level?: string
  /** The undiscounted charge. */
  topupCharges?: number
}

interface Area {
  value: number
  text: string
}

/** A listing as the agent's lists show it. */
export interface ManagedListing {
  id: number
  /** "v3" for listings of the newer editor. */
  version: string
  statusCode: ListingStatus
  title: string
  /** The title in the language that was asked for. */
  localizedTitle: string
  titles: { en?: string; th?: string }
  /** "SALE" or "RENT"; older listings have only the second. */
  listingTypeCode: string
  typeCode: string
  isCommercial: boolean
  /** A building that the agent typed in has no `id`; in Singapore it has a `temporaryId`. */
  property: { id?: number; temporaryId?: number; name?: string; typeCode: string; typeGroup: string; typeText: string }
  location: {
    districtText: string
    districtCode?: string
    fullAddress?: string
    hdbEstateCode?: string
    hdbEstateText?: string
  }
  /** The stations nearby. */
  pointOfInterest?: { mrt: { id: string; name: string }[] }
  price: { value: number; pretty: string }
  /** No bedrooms are a studio, and -1 is a room for rent. */
  sizes: {
    bedrooms: { value: number; text: string }
    bathrooms?: { value: number }
    floorArea?: Area | Area[]
    landArea?: Area | Area[]
  }
  media?: { cover?: { V550?: string; V150?: string; url?: string } }
  products: ListingProduct[]
  latestProducts: ListingProduct[]
  autoRepostSchedule?: AutoRepostSchedule
  /** In credits, by ad product; with "_original" before a discount, and with "_discount" after it. */
  charges: Record<string, number>
  /** These four are by ad product. */
  pricingInfo?: Record<string, PricingInfo>
  discountEndDates?: Record<string, string>
  productSlotCount?: Record<string, number>
  /** Whether the agent is told of free slots. */
  productNotificationStatus?: Record<string, boolean>
  /** In percent. */
  qualityScore: number
  dates: Partial<Record<'firstPosted' | 'lastPosted' | 'expiry', Moment>>
  /** Whether it may be reposted now, and when it next may. */
  repostStatus?: { now?: boolean; next?: string }
  promptInfo?: ListingPromptInfo
  /** Such as "eligible", "pending" or "verified". */
  verificationStatus?: string
  verificationExpiryDate?: string
  isVerified?: boolean
  aiVideoUrl?: string
  /** It is on the Sembrio marketplace, too. */
  isSboCrossListed?: boolean
  leads?: { total: number; unread: number }
  notes?: string
}
