import { useState } from 'react'
import {
  BULK_ACTION_CONFIRM_DEACTIVATE,
  BULK_ACTION_FAILURE_DEACTIVATE,
  BULK_ACTION_INITIATE_DEACTIVATE,
  BULK_ACTION_SUCCESSFUL_DEACTIVATE
} from '../../../base/analytics/listingEvents'
import { BulkActionsAnalyticsMapper } from '../../../base/analytics/mappers/BulkActionsAnalyticsMapper'
import { isSG } from '../../../base/constants/build'
import { SnackbarDuration } from '../../../base/constants/common'
import { SelectionType } from '../../../base/constants/listings'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useTell } from '../../../kit/message/useTell'
import { Platform } from '../../../kit/theme'
import { findActivePromotedListing } from '../../../stores/ad-products/campaignStatus'
import { change } from '../../../stores/change'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing, ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { faultText } from '../actions/faultText'
import { countSelected, namedListings } from './selection'

/** With fewer rows than these, the list is read anew. */
const fewRows = 10

const marked = { pattern: /<b>.*<\/b>/, style: { fontFamily: Platform.button.fontFamily } } as const
const withoutMarks = (text: string) => text.replaceAll(/<\/?b>/g, '')

/** Takes all selected listings off the market. */
export function useBulkDeactivation(onRefresh: () => void) {
  const { appState, auth, bulkAction, listings, promotedListingService } = useStore()
  const { formatMessage } = useLocalize()
  const { manageListingsAnalytics } = useAnalytics()
  const dialog = useAlertDialog()
  const snackbar = useGlobalSnackbar()
  const tell = useTell()
  const [isBusy, setBusy] = useState(false)

  const sendBulkActionEvent = (event: string, listingIds?: ListingId[], numberOfListings?: number) => {
    const { isDisplayedListingFromNotification: isDeeplinkFromNotification, currentCampaign } = listings
    const mapper = new BulkActionsAnalyticsMapper({ isDeeplinkFromNotification, currentCampaign })
    manageListingsAnalytics.sendAnalytics(event, mapper.map({ listingIds, numberOfListings }))
  }
  const idsOf = (list: readonly { id: ListingId }[]) => list.map(({ id }) => id)
  const isPromoted = (list: readonly { id: ListingId }[]) =>
    isSG && findActivePromotedListing(list, promotedListingService.selectedCampaignsStatusById)

  /** Of "all", some may not be loaded. */
  const showConfirmationDialog = (
    amount: number,
    known: readonly Listing[],
    hasPromoted: boolean,
    onOk: () => void
  ) => {
    const id = localeSingularOrMultiple('listings.deactivate_confirmation_description', amount)
    const misplaced = new Set(listings.lsotAffectedListingIds)
    const description = [
      ...(hasPromoted ? [formatMessage({ id: 'promote_listing.bulk.deactivate.confirmation.desc' })] : []),
      formatMessage({ id }, { amount }),
      ...(known.some(listing => misplaced.has(Number(listing.id)))
        ? [formatMessage({ id: 'listings.deactivate_some_for_good' })]
        : []),
      ...(known.some(listing => listing.isSboCrossListed)
        ? [formatMessage({ id: 'listings.deactivate_copies_stay' })]
        : [])
    ]
    dialog.show({
      title: formatMessage({ id: 'listings.deactivate_listings' }),
      description: description.join('\n\n'),
      configs: { description: { ...marked, renderText: withoutMarks } },
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.ok' }), onPress: onOk }
      ]
    })
  }

  const deactivateListings = (list: readonly Listing[]) => {
    const origin = originOf('bulk', listings.isDisplayedListingFromNotification)
    const succeed = () => {
      sendBulkActionEvent(BULK_ACTION_SUCCESSFUL_DEACTIVATE, idsOf(list))
      listings.disableMultiselectMode()
      const id = localeSingularOrMultiple('listings.deactivated_successfully', list.length)
      snackbar.show({
        message: formatMessage({ id }, { amount: list.length }),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }).toUpperCase()
      })
      // The rows go on the next turn.
      setTimeout(() => {
        const { length } = listings.getDataSource()
        if (length < fewRows && listings.dataTotal > length) onRefresh()
      })
    }
    return listings.deactivateListing({ listing: list, origin }, succeed, (_, code) => {
      sendBulkActionEvent(BULK_ACTION_FAILURE_DEACTIVATE, idsOf(list))
      const fault = faultText(code)
      tell(fault && formatMessage({ id: fault }), fault && SnackbarDuration.DurationToRead)
    })
  }

  const confirmed = (list: readonly Listing[]) => {
    sendBulkActionEvent(BULK_ACTION_CONFIRM_DEACTIVATE, idsOf(list))
    void deactivateListings(list)
  }

  /** "All" also stands for listings that the app has not loaded. */
  const deactivateAll = async () => {
    const { value } = listings.selected
    const { turn } = auth
    const excluded = [...value]
    let chosen: readonly Listing[] | undefined
    if (isSG) {
      setBusy(true)
      chosen = await bulkAction.estimateListings(excluded)
      setBusy(false)
    }
    const amount = chosen?.length ?? countSelected(listings)
    // The agent may have left meanwhile.
    if (amount === 0 || turn !== auth.turn) return
    sendBulkActionEvent(BULK_ACTION_INITIATE_DEACTIVATE, undefined, amount)
    showConfirmationDialog(amount, chosen ?? listings.getDataSource(), isPromoted(chosen ?? []), async () => {
      change(appState, { isLoading: true })
      if (!isSG) chosen = await bulkAction.estimateListings(excluded)
      if (turn !== auth.turn) return
      const found = chosen
      if (found?.length === amount) return confirmed(found)
      change(appState, { isLoading: false })
      // Those that were left out may not be in the list any more: the agent has agreed to another number.
      if (found?.length) showConfirmationDialog(found.length, found, false, () => confirmed(found))
      else tell()
    })
  }

  const deactivateSelectedListings = async () => {
    if (countSelected(listings) <= 0) return
    if (listings.selected.type === SelectionType.AllSelect) return deactivateAll()
    const chosen = namedListings(listings)
    if (chosen.length === 0) return
    sendBulkActionEvent(BULK_ACTION_INITIATE_DEACTIVATE, idsOf(chosen))
    showConfirmationDialog(chosen.length, chosen, isPromoted(chosen), () => confirmed(chosen))
  }

  return { deactivateSelectedListings, isBusy }
}
