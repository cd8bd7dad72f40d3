import type { Listing } from '../../../stores/listings/Listing'

interface Confirmed {
  /** The listings that are upgraded, with their quotes. */
  listingsData?: Listing[]
  /** What events say of the credits. */
  gaCreditsObj: Record<string, unknown>
}

/** What is to be paid for: an upgrade of many listings, or else an extension, or else a readvertisement. */
export interface SummaryParams {
  headerTitle: string
  /** The chosen ones, unless they are upgraded. */
  listings?: readonly Listing[]
  /** The one from which the agent has come. */
  listingId?: string
  /** Of the listings that are upgraded. */
  listingIds?: readonly string[]
  upgradeDescription?: string
  /** Of the featured tier, in days. */
  upgradeDuration?: number
  /** One of `referenceData.bulkOperationType`. */
  bulkActionType?: number
  isExtendListing?: boolean
  /** Called once the summary has closed. */
  confirmAction: (confirmed: Confirmed) => unknown
}
