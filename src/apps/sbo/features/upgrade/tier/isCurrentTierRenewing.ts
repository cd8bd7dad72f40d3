import type { TierOption } from '../../../base/quotes/Quote'
import type { Listing } from '../../../stores/listings/Listing'

/** Returns whether the selected tier is the listing's current one and renews automatically. */
export const isCurrentTierRenewing = ({ isAutoUpgrade }: Listing, options: readonly TierOption[]): boolean =>
  isAutoUpgrade === true && options.some(({ selected, active }) => selected && active)
