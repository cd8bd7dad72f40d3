import type { TierOption } from '../../../base/quotes/Quote'
import type { Listing } from '../../../stores/listings/Listing'

/** Whether the chosen tier is the one that the listing has, and renews itself. That says nothing of another one. */
export const renewsNow = ({ isAutoUpgrade }: Listing, options: readonly TierOption[]): boolean =>
  isAutoUpgrade === true && options.some(({ selected, active }) => selected && active)
