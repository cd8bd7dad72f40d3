import { ListingStatusCodes } from '../../../base/constants/listings'
import {
  getIsAvailabilityStatusTipVisible,
  getIsZephraOnboardingModalAvailable
} from '../../../stores/ad-products/tips'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

interface CardPosition {
  /** Counted from 1. */
  listingPosition: number
  item: Pick<Listing, 'statusCode'>
}

/** What a card shows to this agent. For observers. */
export function useFlags({ listingPosition, item }: CardPosition) {
  const { appState, features } = useStore()
  const isDraftListing = item.statusCode === ListingStatusCodes.Draft
  const { hasListingAvailabilityTipShown, hasZephraOnboardingShown, isPerformanceBtnTooltipDismissed } = appState
  return {
    isDraftListing,
    showNewPerformanceFlow: !isDraftListing && features.data.performanceListingInsights === true,
    // One tip after the other.
    showPerformanceBtnTooltip:
      listingPosition === 1 &&
      !isPerformanceBtnTooltipDismissed &&
      !getIsZephraOnboardingModalAvailable(hasZephraOnboardingShown) &&
      (!getIsAvailabilityStatusTipVisible(hasListingAvailabilityTipShown) || hasListingAvailabilityTipShown)
  }
}
