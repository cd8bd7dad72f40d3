import type { Listing } from '../listings/Listing'

/** Days are texts such as "2026-01-05". */
export interface FeaturedAgentBooking {
  id: number
  startDate: string
  endDate: string
  credits?: number | null
  impressions?: number | null
  clicks?: number | null
}

/** A place in which an agent is featured for one object: a project, an estate, a district, a station. */
export interface FeaturedAgentSlot {
  /** Of a station, its codes with "/" between them. */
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
  /** In prime credits, by duration ("30d"), and under "full" before the discount. */
  creditCharge?: Record<string, number> | null
  noOfAvailableSlots?: number | null
  /** The first day that can be booked. */
  availableDate?: string | null
  /** Of a slot that is not open yet. */
  slotOpeningDate?: string | null
  /** The agent's own, the latest first. */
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

/** Which groups of properties belong to a type of slots. */
export interface FeaturedAgentMenu {
  featuredAgentType: { code: string; groupCodes?: Record<string, unknown> | null }
}

/** A listing that stands first on a booked slot. */
export interface PrioritizedListing {
  /** Of the slot. */
  typeCode: string
  listingId: number
  /** "SALE" or "RENT". */
  listingTypeCode: string
}

export interface Suggestion {
  objectId: string
  /** Of a station, its code is the first word. */
  displayText: string
  /** Where it lies. */
  displayDescription?: string | null
  isNewLaunch?: boolean | null
  properties?: { propertyTypeGroup?: string | null } | null
}

/** "SUSP" is suspended; for sale it is "SALE", for rent "RENT". */
export type AgentListing = Listing
