import { ListingStatusCodes } from '../../../base/constants/listings'
import {
  getIsAvailabilityStatusTipVisible,
  getIsZephraOnboardingModalAvailable
} from '../../../stores/ad-products/tips'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

interface CardPosition {
  /** Starts at 1. */
  listingPosition: number
  item: Pick<Listing, 'statusCode'>
}

/** Returns which optional parts a listing's card shows. Must be called in an observer. */
export function useFlags({ listingPosition, item }: CardPosition) {
  const { appState, features } = useStore()
  const isDraftListing = item.statusCode === ListingStatusCodes.Draft
  const { hasListingAvailabilityTipShown, hasZephraOnboardingShown, isPerformanceBtnTooltipDismissed } = appState
  return {
    isDraftListing,
    showNewPerformanceFlow: !isDraftListing && features.data.performanceListingInsights === true,
    // Show only one tooltip at a time.
    showPerformanceBtnTooltip:
      listingPosition === 1 &&
      !isPerformanceBtnTooltipDismissed &&
      !getIsZephraOnboardingModalAvailable(hasZephraOnboardingShown) &&
      (!getIsAvailabilityStatusTipVisible(hasListingAvailabilityTipShown) || hasListingAvailabilityTipShown)
  }
}
