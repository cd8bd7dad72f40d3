import type { TierOption } from '../../base/quotes/Quote'
import type { Listing } from '../../stores/listings/Listing'

export interface ConfirmationParams {
  headerTitle: string
  /** As it is now. */
  listing: Listing
  selectedOption: TierOption
  /** The tier is bought again each time that it ends. */
  renewsItself: boolean
  /** Called once, when the screen has closed itself. */
  confirmAction: () => void
}
