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

/** Slot in which an agent is featured for one object: a project, an estate, a district or a station. */
export interface FeaturedAgentSlot {
  /** ID of the project, estate, district or station. For a station, its codes joined by "/". */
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
  /** Day on which the slot opens for booking. Missing if the slot is already open. */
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

/** Menu entry for a type of slot, with the groups of property types that the slots are for. */
export interface FeaturedAgentMenu {
  featuredAgentType: { code: string; groupCodes?: Record<string, unknown> | null }
}

/** A prioritized listing, which is shown first in a booked slot. */
export interface PrioritizedListing {
  typeCode: string
  listingId: number
  /** Listing type: "SALE" or "RENT". */
  listingTypeCode: string
}

export interface Suggestion {
  objectId: string
  /** For a station, the first word is its code. */
  displayText: string
  /** Location of the suggested project or place, such as its district. */
  displayDescription?: string | null
  isNewLaunch?: boolean | null
  properties?: { propertyTypeGroup?: string | null } | null
}

/** One of the agent's listings. `statusCode` is "SUSP" for suspended listings. `typeCode` is "SALE" or "RENT". */
export type AgentListing = Listing
