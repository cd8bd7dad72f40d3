import type { LISTING_UPGRADE, UPGRADE_CONFIRMATION } from '../../base/navigation/screenNames'
import type { TierOption } from '../../base/quotes/Quote'
import type { Listing } from '../../stores/listings/Listing'
import type { ConfirmationParams } from './ConfirmationParams'
import type { SummaryParams } from './summary/SummaryParams'

/** What the agent has chosen on the older upgrade screen. */
interface TierChoice {
  /** As it was when the agent read what the choice takes. */
  listing: Listing
  upgradeOptions: TierOption[]
  isAutoUpgrade: boolean
  /** The listing itself is to last longer, too. */
  isPackageMoreThanListingExpiry?: boolean
}

/** The screens on which agents choose tiers, and what each takes. */
export interface UpgradeRoutes {
  /** What an action on listings will take. */
  Confirmation: { params: SummaryParams }
  /** The chosen tier of one listing, before it is bought. */
  [UPGRADE_CONFIRMATION]: { params: ConfirmationParams }
  ExistingUpgrade:
    | {
        params?: {
          /** Without it, the one of the listing editor's state. What has just been set there may not have arrived yet. */
          listingId?: string
          /** Only hands the choice back. */
          fromListings?: boolean
          isExpired?: boolean
          onUpgradedListing?: (choice: TierChoice) => void
        }
      }
    | undefined
  [LISTING_UPGRADE]: { listing: Listing; isListingOverview?: boolean }
}
