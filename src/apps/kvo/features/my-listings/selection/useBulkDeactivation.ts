import {
  BULK_ACTION_CONFIRM_DEACTIVATE,
  BULK_ACTION_FAILURE_DEACTIVATE,
  BULK_ACTION_INITIATE_DEACTIVATE,
  BULK_ACTION_SUCCESSFUL_DEACTIVATE
} from '../../../base/analytics/listingEvents'
import { BulkActionsAnalyticsMapper } from '../../../base/analytics/mappers/BulkActionsAnalyticsMapper'
import { SnackbarDuration } from '../../../base/constants/common'
import { SelectionType } from '../../../base/constants/listings'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { withLoader } from '../../../base/network/runRequest'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { Platform } from '../../../kit/theme'
import { findActivePromotedListing } from '../../../stores/ad-products/campaignStatus'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing, ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { connectionErrorText } from '../actions/connectionErrorText'
import { describeDeactivation, loadDeactivationInfo } from '../actions/deactivationInfo'
import { countSelected, namedListings } from './selection'

/** If fewer rows remain after deactivating listings, the list is reloaded. */
const minRowCount = 10

const boldStyle = { pattern: /<b>.*<\/b>/, style: { fontFamily: Platform.button.fontFamily } } as const
const withoutBoldTags = (text: string) => text.replaceAll(/<\/?b>/g, '')

/** Provides a function that deactivates all selected listings. */
export function useBulkDeactivation(onRefresh: () => void) {
  const store = useStore()
  const { auth, bulkAction, listings, promotedListingService } = store
  const { formatMessage } = useLocalize()
  const { manageListingsAnalytics } = useAnalytics()
  const dialog = useAlertDialog()
  const snackbar = useGlobalSnackbar()
  const showSnackbar = useShowSnackbar()

  const sendBulkActionEvent = (event: string, listingIds?: ListingId[], numberOfListings?: number) => {
    const { isDisplayedListingFromNotification: isDeeplinkFromNotification, currentCampaign } = listings
    const mapper = new BulkActionsAnalyticsMapper({ isDeeplinkFromNotification, currentCampaign })
    manageListingsAnalytics.sendAnalytics(event, mapper.map({ listingIds, numberOfListings }))
  }
  const idsOf = (list: readonly { id: ListingId }[]) => list.map(({ id }) => id)

  const showConfirmationDialog = (list: readonly Listing[], isInfoLoaded: boolean) => {
    const amount = list.length
    const id = localeSingularOrMultiple('listings.deactivate_confirmation_description', amount)
    const hasPromoted = findActivePromotedListing(list, promotedListingService.selectedCampaignsStatusById)
    const description = [
      ...(hasPromoted ? [formatMessage({ id: 'promote_listing.bulk.deactivate.confirmation.desc' })] : []),
      [formatMessage({ id }, { amount }), ...describeDeactivation(store, list, isInfoLoaded, formatMessage)].join(' ')
    ]
    dialog.show({
      title: formatMessage({ id: 'listings.deactivate_listings' }),
      description: description.join('\n\n'),
      configs: { description: { ...boldStyle, renderText: withoutBoldTags } },
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.ok' }), onPress: () => handleConfirm(list) }
      ]
    })
  }

  const deactivateListings = (list: readonly Listing[]) => {
    const origin = originOf('bulk', listings.isDisplayedListingFromNotification)
    const handleSuccess = () => {
      sendBulkActionEvent(BULK_ACTION_SUCCESSFUL_DEACTIVATE, idsOf(list))
      listings.disableMultiselectMode()
      const id = localeSingularOrMultiple('listings.deactivated_successfully', list.length)
      snackbar.show({
        message: formatMessage({ id }, { amount: list.length }),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }).toUpperCase()
      })
      // Wait for the next tick, when the deactivated listings have been removed from the list.
      setTimeout(() => {
        const { length } = listings.getDataSource()
        if (length < minRowCount && listings.dataTotal > length) onRefresh()
      })
    }
    return listings.deactivateListing({ listing: list, origin }, handleSuccess, (_, code) => {
      sendBulkActionEvent(BULK_ACTION_FAILURE_DEACTIVATE, idsOf(list))
      const errorTextId = connectionErrorText(code)
      showSnackbar(errorTextId && formatMessage({ id: errorTextId }), errorTextId && SnackbarDuration.DurationToRead)
    })
  }

  const handleConfirm = (list: readonly Listing[]) => {
    sendBulkActionEvent(BULK_ACTION_CONFIRM_DEACTIVATE, idsOf(list))
    void deactivateListings(list)
  }

  const deactivateSelectedListings = async () => {
    if (countSelected(listings) <= 0) return
    const { signInCount } = auth
    const isAll = listings.selected.type === SelectionType.AllSelect
    // After "Select all", request the selected listings first, because the app may not have loaded all of them.
    const [selectedListings, isInfoLoaded] = await withLoader(() =>
      Promise.all([
        isAll ? bulkAction.estimateListings([...listings.selected.value]) : namedListings(listings),
        loadDeactivationInfo(store)
      ])
    )
    // The agent may have signed out or ended the selection meanwhile.
    if (signInCount !== auth.signInCount || !listings.isMultiselectMode) return
    if (!selectedListings) return showSnackbar()
    // The selected listings no longer exist, so reload the list.
    if (selectedListings.length === 0) return onRefresh()
    if (isAll) sendBulkActionEvent(BULK_ACTION_INITIATE_DEACTIVATE, undefined, selectedListings.length)
    else sendBulkActionEvent(BULK_ACTION_INITIATE_DEACTIVATE, idsOf(selectedListings))
    showConfirmationDialog(selectedListings, isInfoLoaded)
  }

  return { deactivateSelectedListings }
}
