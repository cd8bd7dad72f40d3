import type { TierOption } from '../../base/quotes/Quote'
import type { Listing } from '../../stores/listings/Listing'

export interface ConfirmationParams {
  headerTitle: string
  /** The listing before the upgrade. */
  listing: Listing
  selectedOption: TierOption
  /** Whether the tier renews automatically. */
  willRenew: boolean
  /** Called once, after the screen has closed. */
  confirmAction: () => void
}
