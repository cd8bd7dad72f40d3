import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { referenceData } from '../../../base/codes/referenceData'
import { showAlert } from '../../../base/dialogs/showAlert'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { openScreen } from '../../../base/navigation/openScreen'
import { LISTING_UPGRADE } from '../../../base/navigation/screenNames'
import type { TierOption } from '../../../base/quotes/Quote'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import type { Listing } from '../../../stores/listings/Listing'
import type { Order } from '../../../stores/payments/orders'
import { tierOrder } from '../../../stores/payments/tierOrder'
import { isPremiumTier } from './actionTable'
import { type CardAction, logAction } from './logAction'
import { useListingAction } from './useListingAction'

const { expired } = referenceData.statusCodes

interface Choice {
  listing: Listing
  upgradeOptions: readonly TierOption[]
  isAutoUpgrade: boolean
}

/** Carries out what the agent presses on a card. `refresh` reads the list again. */
export function useListingActions(refresh: () => void) {
  const { isRunning, run: runAction } = useListingAction()
  const { newListingCreation } = useFeatureToggle().featureFlag ?? {}
  const { update } = useListingEditor()

  const run = (order: Order, action: CardAction, onSuccess: (answered: Listing) => void) =>
    runAction({ order, says: action, onSuccess, onExpired: refresh })

  /** For the choice of the older upgrade screen, which sends nothing itself. */
  function upgradeSelection(action: CardAction, { listing, upgradeOptions, isAutoUpgrade }: Choice) {
    const wanted = tierOrder(listing, upgradeOptions, isAutoUpgrade)
    if (!wanted) return ApolloHelper.handleError(translate('error_invalid_quote'))
    return run(wanted.order, action, answered => {
      logAction(action, 'success', listing, answered, wanted.credit)
      if (isAutoUpgrade) AnalyticsTracks.listingsAutoUpgradeSuccessTrack({ listing: answered, upgradeOptions })
    })
  }

  function chooseTier(listing: Listing, action: CardAction) {
    if (newListingCreation) return openScreen(LISTING_UPGRADE, { listing })
    update({ listingId: listing.id })
    openScreen('ExistingUpgrade', {
      params: {
        listingId: listing.id,
        fromListings: true,
        isExpired: listing.status?.code === expired,
        onUpgradedListing: choice => void upgradeSelection(action, choice)
      }
    })
  }

  /** In the tier that the listing has, which costs nothing. */
  function onReactivatePremium(listing: Listing) {
    const { isWithinMigrationGracePeriod, isMigrationUpdateRequired } = listing.extension ?? {}
    if (isMigrationUpdateRequired && !isWithinMigrationGracePeriod) {
      return showAlert(translate('grace_after_title'), translate('grace_after_desc'), [{ text: translate('ok') }])
    }
    return run({ action: 'upgrade', input: { id: listing.id } }, 'reactivate', answered =>
      logAction('reactivate', 'success', listing, answered, QuotesHelper.getUpgradeCostForGa({}))
    )
  }

  function confirmExpired(listing: Listing) {
    const message = translate('reactivate_expired_listing_message')
    showAlert(
      translate('confirmation'),
      listing.isDegraded ? `${translate('reactivate_degraded_expired_listing_message')}\n\n${message}` : message,
      [
        { text: translate('reactivate_now'), onPress: () => chooseTier(listing, 'reactivate') },
        { text: translate('cancel'), style: 'cancel' }
      ],
      { cancelable: false }
    )
  }

  const actions: Record<CardAction, (listing: Listing) => unknown> = {
    upgrade: listing => chooseTier(listing, 'upgrade'),
    reactivate(listing) {
      if (listing.status?.code === expired) return confirmExpired(listing)
      return isPremiumTier(listing) ? onReactivatePremium(listing) : chooseTier(listing, 'reactivate')
    },
    readvertise(listing) {
      openScreen('Confirmation', {
        params: {
          headerTitle: translate('common_readvertise_title'),
          listings: [listing],
          listingId: listing.id,
          confirmAction: ({ gaCreditsObj }) =>
            run({ action: 'readvertise', input: { id: listing.id } }, 'readvertise', answered =>
              logAction('readvertise', 'success', listing, answered, gaCreditsObj)
            )
        }
      })
    }
  }
  return {
    isPaying: isRunning,
    onAction(action: CardAction, listing: Listing) {
      logAction(action, 'intent', listing)
      actions[action](listing)
    }
  }
}
