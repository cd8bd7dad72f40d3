import type { AvailabilityActionType } from '../../../stores/listings/AvailabilityActionTypes'
import type { ListingId } from '../../../stores/listings/Listing'

export const LISTING_TRANSPARENCY = 'listing_transparency'

/** Where the agent opened the sheet, for analytics. */
export const ListingAvailabilitySegmentTriggerLocation = {
  HamburgerMenu: 'hamburger_menu',
  Banner: 'banner'
} as const

interface TransparencyReport {
  agentId?: number | string
  listingId: ListingId
  reportType?: string
  location: string
  /** Starts at 1. */
  listingPosition?: number
  updatedAvailability?: AvailabilityActionType
}

/** Returns the payload of the analytics event for a changed listing availability. */
export const getPayloadForListingTransparencyEvent = ({
  agentId,
  listingId,
  reportType,
  location,
  listingPosition,
  updatedAvailability
}: TransparencyReport) => ({
  agent_id: agentId,
  listing_id: listingId,
  report_type: reportType,
  loc: location,
  listing_rank: listingPosition,
  ...(updatedAvailability && { updated_availability: updatedAvailability })
})
