import type { Listing } from '../../../stores/listings/Listing'

interface Confirmed {
  /** The upgraded listings, with their quotes. */
  listingsData?: Listing[]
  /** Analytics parameters with the spent credits. */
  gaCreditsObj: Record<string, unknown>
}

/** Params for a bulk upgrade, an extension, or (by default) a readvertisement. */
export interface SummaryParams {
  headerTitle: string
  /** The selected listings. Not used for upgrades. */
  listings?: readonly Listing[]
  /** The listing from which the agent opened the summary. */
  listingId?: string
  /** IDs of the listings to upgrade. */
  listingIds?: readonly string[]
  upgradeDescription?: string
  /** Duration of the featured tier, in days. */
  upgradeDuration?: number
  /** One of `referenceData.bulkOperationType`. */
  bulkActionType?: number
  isExtendListing?: boolean
  /** Called after the summary has closed. */
  confirmAction: (confirmed: Confirmed) => unknown
}
