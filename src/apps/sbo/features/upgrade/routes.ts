import type { LISTING_UPGRADE, UPGRADE_CONFIRMATION } from '../../base/navigation/screenNames'
import type { TierOption } from '../../base/quotes/Quote'
import type { Listing } from '../../stores/listings/Listing'
import type { ConfirmationParams } from './ConfirmationParams'
import type { SummaryParams } from './summary/SummaryParams'

/** The agent's selection on the older upgrade screen. */
interface SelectedUpgrade {
  /** The listing as it was when the agent saw the price. */
  listing: Listing
  upgradeOptions: TierOption[]
  isAutoUpgrade: boolean
  /** Whether to extend the listing itself, too. */
  isPackageMoreThanListingExpiry?: boolean
}

/** Screens to select tiers and to confirm costs. */
export interface UpgradeRoutes {
  /** Shows the cost of an action before it is carried out. */
  Confirmation: { params: SummaryParams }
  /** Asks the agent to confirm the tier for a listing. */
  [UPGRADE_CONFIRMATION]: { params: ConfirmationParams }
  ExistingUpgrade:
    | {
        params?: {
          /**
           * Defaults to the listing in `useListingEditor`. Pass it if that has only just been set, because it may not
           * be up to date.
           */
          listingId?: string
          /** Whether the screen returns the selection instead of buying the tier. */
          fromListings?: boolean
          isExpired?: boolean
          onUpgradedListing?: (choice: SelectedUpgrade) => void
        }
      }
    | undefined
  [LISTING_UPGRADE]: { listing: Listing; isListingOverview?: boolean }
}
