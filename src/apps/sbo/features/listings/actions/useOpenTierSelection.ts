import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { openScreen } from '../../../base/navigation/openScreen'
import { LISTING_UPGRADE } from '../../../base/navigation/screenNames'
import type { TierOption } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import type { Listing } from '../../../stores/listings/Listing'
import { tierOrder } from '../../../stores/payments/tierOrder'
import { type ActionSource, logAction } from './logAction'
import type { ActionRun } from './useListingAction'

const { expired } = referenceData.statusCodes

interface TierSelection {
  listing: Listing
  upgradeOptions: readonly TierOption[]
  isAutoUpgrade: boolean
}

/**
 * Returns a function that opens the screen to select a tier. Usually, that screen also buys the tier. If the older
 * screen was opened from the list, it returns the selected tier instead, and `run` buys it.
 */
export function useOpenTierSelection(source: ActionSource, run: (action: Omit<ActionRun, 'onExpired'>) => void) {
  const { newListingCreation } = useFeatureToggle().featureFlag ?? {}
  const { update } = useListingEditor()

  function upgradeSelection(
    action: 'upgrade' | 'reactivate',
    { listing, upgradeOptions, isAutoUpgrade }: TierSelection
  ) {
    const purchase = tierOrder(listing, upgradeOptions, isAutoUpgrade)
    if (!purchase) return ApolloHelper.handleError(translate('error_invalid_quote'))
    return run({
      order: purchase.order,
      successMessage: action,
      onSuccess(updated) {
        logAction({ source, action, step: 'success', before: listing, updated, credit: purchase.credit })
        if (isAutoUpgrade) AnalyticsTracks.listingsAutoUpgradeSuccessTrack({ listing: updated, upgradeOptions })
      }
    })
  }

  return (listing: Listing, action: 'upgrade' | 'reactivate') => {
    const isOverview = source === 'listingDetails'
    if (newListingCreation) {
      return openScreen(LISTING_UPGRADE, isOverview ? { listing, isListingOverview: true } : { listing })
    }
    const listingId = listing.id
    update({ listingId })
    if (isOverview) return openScreen('ExistingUpgrade', { params: { listingId } })
    return openScreen('ExistingUpgrade', {
      params: {
        listingId,
        fromListings: true,
        isExpired: listing.status?.code === expired,
        onUpgradedListing: choice => void upgradeSelection(action, choice)
      }
    })
  }
}
