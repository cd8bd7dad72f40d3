import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { AnalyticsTracks } from '../../base/analytics/AnalyticsTracks'
import { getEventLabel } from '../../base/analytics/getEventLabel'
import { referenceData } from '../../base/codes/referenceData'
import { ApolloHelper } from '../../base/errors/ApolloHelper'
import type { TierOption } from '../../base/quotes/Quote'
import { QuotesHelper } from '../../base/quotes/QuotesHelper'
import { translate } from '../../base/texts/translate'
import type { Listing } from '../../stores/listings/Listing'
import { useListingsManagement } from '../../stores/listings-management/useListingsManagement'
import { tierOrder } from '../../stores/payments/tierOrder'
import { usePaymentLock } from '../../stores/payments/usePaymentLock'
import { usePayments } from '../../stores/payments/usePayments'

const { event, eventCategory, eventAction, eventSource } = AnalyticsString
const { standard } = referenceData.productCodes
const { online } = referenceData.statusCodes

interface TierPurchase {
  listing: Listing
  options: readonly TierOption[]
  isAutoUpgrade: boolean
  /** Whether the tier is bought from the listing overview instead of the list. */
  isListingOverview: boolean
  /** Whether analytics events contain the tier instead of the listing's status. */
  logsTier: boolean
  /** Reloads the listing. Called after a failure, because prices or the agent's subscription may have changed. */
  reload: () => unknown
  /** Closes the screen. Called after a successful purchase, once no other screen covers this one. */
  onDone: () => void
}

/** Buys the confirmed tier, and keeps the agent on the screen meanwhile. */
export function useTierPurchase() {
  const { pay } = usePayments()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const { setListingsAction, setListingActionId, setDisplayActionProgress } = useListingsManagement()

  function buy({ listing, options, isAutoUpgrade, isListingOverview, logsTier, reload, onDone }: TierPurchase) {
    // Standard listings have no tier that could renew.
    const renews = isAutoUpgrade && QuotesHelper.getSelectedProductCodeForUpgrades(options) !== standard
    const purchase = tierOrder(listing, options, renews)
    if (!purchase) return ApolloHelper.handleError(translate('error_invalid_quote'))

    const log = (updated: Listing) => {
      const status = listing.status?.code
      const isUpgrade = status === online
      Analytics.logEvent(
        isUpgrade ? event.upgrade : event.reactivate,
        {
          eventCategory: isUpgrade ? eventCategory.upgradeListing : eventCategory.reactivateListing,
          eventAction: eventAction.success,
          eventLabel: logsTier ? QuotesHelper.getSelectedAnalyticsLabelForUpgrades(options) : getEventLabel(status),
          eventSource: isListingOverview ? eventSource.listingDetails : eventSource.myListings,
          listing: updated,
          credit: purchase.credit
        },
        options
      )
      if (!renews) return
      const track = isListingOverview ? 'listingDetailsAutoUpgradeSuccessTrack' : 'listingsAutoUpgradeSuccessTrack'
      AnalyticsTracks[track]({ listing: updated, upgradeOptions: options })
    }
    return runLocked(() =>
      pay(purchase.order, {
        onSuccess(updated) {
          continueWhenReady(() => {
            setListingsAction(listing.status?.code === online ? 'upgrade' : 'reactivate')
            setListingActionId(listing.id)
            setDisplayActionProgress(true)
            onDone()
          })
          log(updated)
        },
        onExpired: () => void reload(),
        onFailure(message) {
          continueWhenReady(() => ApolloHelper.handleError(message))
          void reload()
        }
      })
    )
  }
  return { isPaying: isLocked, buy }
}
