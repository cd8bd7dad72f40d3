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
  /** Whether the tier lasts longer than the listing, which then has to be extended, too. */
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
           * Defaults to the listing in `useListingEditor`. If you have just set another listing there, pass its ID
           * here, too, because this screen may open before the state updates.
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
