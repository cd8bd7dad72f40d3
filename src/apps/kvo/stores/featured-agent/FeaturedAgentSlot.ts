import type { Listing } from '../listings/Listing'

/** Dates are strings such as "2026-01-05". */
export interface FeaturedAgentBooking {
  id: number
  startDate: string
  endDate: string
  credits?: number | null
  impressions?: number | null
  clicks?: number | null
}

/** A place where an agent is featured for one object: a project, an estate, a district or a station. */
export interface FeaturedAgentSlot {
  /** For a station, its codes separated by "/". */
  objectId: string
  objectName?: string | null
  faName?: string | null
  propertyName?: string | null
  districtName?: string | null
  estateName?: string | null
  faTypeLabel?: string | null
  regionName?: string | null
  fullDisplayType?: string | null
  imageUrl?: string | null
  /** Prices in prime credits, by duration such as "30d". "full" is the price before the discount. */
  creditCharge?: Record<string, number> | null
  noOfAvailableSlots?: number | null
  /** First day that can be booked. */
  availableDate?: string | null
  /** Only set if the slot isn't open yet. */
  slotOpeningDate?: string | null
  /** The agent's own bookings, latest first. */
  bookings?: FeaturedAgentBooking[] | null
  isExtensible?: boolean | null
  hasNotificationEnabled?: boolean | null
  noOfActiveAgents?: number | null
  noOfActiveListings?: number | null
  noOfSearches?: number | null
  completionYear?: number | null
  transitId?: string | null
  transitName?: string | null
  transitColors?: { code: string; color: string }[] | null
}

/** Property groups that belong to a type of slot. */
export interface FeaturedAgentMenu {
  featuredAgentType: { code: string; groupCodes?: Record<string, unknown> | null }
}

/** A listing that comes first on a booked slot. */
export interface PrioritizedListing {
  /** Type of the slot. */
  typeCode: string
  listingId: number
  /** "SALE" or "RENT". */
  listingTypeCode: string
}

export interface Suggestion {
  objectId: string
  /** For a station, the first word is its code. */
  displayText: string
  /** Location of the object. */
  displayDescription?: string | null
  isNewLaunch?: boolean | null
  properties?: { propertyTypeGroup?: string | null } | null
}

/** `statusCode` is "SUSP" for suspended listings. `typeCode` is "SALE" or "RENT". */
export type AgentListing = Listing
