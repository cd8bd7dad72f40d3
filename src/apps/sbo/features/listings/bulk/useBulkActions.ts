import { useApolloClient } from '@apollo/client/react'
import { networkState } from '@platform/network/networkState'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useBackHandler } from '@vimble/foundation/useBackHandler'
import { useEffect, useRef, useState } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { openScreen } from '../../../base/navigation/openScreen'
import { useScreenLeave } from '../../../base/navigation/useScreenLeave'
import { useOnAppReturn } from '../../../base/requests/useOnAppReturn'
import { translate } from '../../../base/texts/translate'
import { useAppStates } from '../../../stores/app-states/useAppStates'
import type { Listing } from '../../../stores/listings/Listing'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { usePaymentLock } from '../../../stores/payments/usePaymentLock'
import { usePayments } from '../../../stores/payments/usePayments'
import { useUser } from '../../../stores/user/useUser'
import { isForBulk } from '../actions/actionTable'
import { logBulkAction } from '../actions/logAction'
import { useSingleAlert } from '../actions/useSingleAlert'
import { type BulkResult, bulkOperation, EXPIRY_CUSTOMER } from './bulkOperation'
import { type BulkOption, bulkOptionsOf } from './bulkOptions'
import { ListingActionTexts } from './ListingActionTexts'
import { useBalance } from './useBalance'
import { useFailedList } from './useFailedList'

const { bulkOperationType } = referenceData

const MAX_SELECTED = 50

const none: ReadonlySet<string> = new Set()

interface BulkInputs {
  /** The loaded listings. Undefined while a new list loads, and after the subscription has expired. */
  listings?: readonly Listing[]
  statusCode: number
  /** Called if the agent's subscription has expired. */
  onExpired: () => void
}

/** Runs a confirmed bulk action, and shows its results. */
function useBulkRun({ statusCode, onExpired }: BulkInputs, endSelection: () => void) {
  const client = useApolloClient()
  const { pay } = usePayments()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const { setUpdateListingDetail, setDisplayActionProgress } = useListingsManagement()
  const showFailedList = useFailedList()
  const isBusy = useRef(false)
  const [bulkActionSuccessDialog, setDialog] = useState({ show: false, description: '' })

  function bulkActionComplete(
    { action, code }: BulkOption,
    results: Awaited<ReturnType<typeof bulkOperation>>,
    markShown: () => void,
    credit?: Record<string, unknown>
  ) {
    const known = results.filter((result): result is BulkResult => result !== EXPIRY_CUSTOMER)
    const failed = known.filter(({ hasError }) => hasError)
    const isUnknown = failed.some(result => result.isUnknown)
    const doneCount = known.length - failed.length
    const description = ListingActionTexts.bulkActionDone(code, doneCount)
    // Show the results once the screen is focused. If the agent has signed out meanwhile, don't show them.
    continueWhenReady(() => {
      markShown()
      if (doneCount > 0) logBulkAction(action, statusCode, credit)
      endSelection()
      if (known.length < results.length) onExpired()
      if (failed.length > 0) {
        // Reload the listings, because some may have failed due to an outdated price.
        setUpdateListingDetail()
        return showFailedList({
          listings: failed,
          isUnknown,
          description:
            isUnknown && doneCount === 0 ? undefined : `${description}\n${translate('error_list_description')}`
        })
      }
      if (doneCount > 0) setDialog({ show: true, description })
    })
  }

  return {
    isPerformingBulkAction: isLocked,
    bulkActionSuccessDialog,
    closeSuccessDialog: () => setDialog({ show: false, description: '' }),
    async run(option: BulkOption, listings: readonly Listing[], credit?: Record<string, unknown>) {
      if (isBusy.current) return
      isBusy.current = true
      try {
        const { isConnected } = await networkState.fetch().catch(() => ({ isConnected: true }))
        if (isConnected === false) return ApolloHelper.handleError(translate('error_reason_no_connection'))
        setDisplayActionProgress(false)
        await runLocked(async () => {
          const { code: bulkActionCode, duration } = option
          let markShown = () => {}
          const whenShown = new Promise<void>(resolve => {
            markShown = resolve
          })
          const results = await bulkOperation({ bulkActionCode, duration, listings, client, pay, whenShown })
          bulkActionComplete(option, results, markShown, credit)
        })
      } finally {
        isBusy.current = false
      }
    }
  }
}

/**
 * Lets the agent select listings and run the same action on all of them. The list has to render `BulkActionHeader`,
 * `BulkActionFooter` and `BulkActionDialogs`.
 */
export function useBulkActions(inputs: BulkInputs) {
  const { listings = [], statusCode, onExpired } = inputs
  const { user } = useUser()
  const isCreditFlattening = user?.featureToggle?.isCreditFlattening
  const { setIsBulkActionMode } = useAppStates()
  const [option, setOption] = useState<BulkOption>()
  const [selected, setSelected] = useState(none)
  const [isSheetOpen, setSheetOpen] = useState(false)
  const showDialog = useSingleAlert()
  const isOn = option !== undefined
  const options = bulkOptionsOf(listings, statusCode, user?.permissions)
  const selectedListings = listings.filter(({ id }) => selected.has(id))

  const deactivateBulkActionMode = () => {
    setOption(undefined)
    setSelected(none)
  }
  const { balance, refetchInventoryQuery } = useBalance(() => {
    deactivateBulkActionMode()
    onExpired()
  })
  // The agent may have bought credits outside the app.
  useOnAppReturn(() => option && void refetchInventoryQuery(option.code, true))
  const { run, ...progress } = useBulkRun(inputs, deactivateBulkActionMode)

  const endSelection = useEffectEvent(deactivateBulkActionMode)
  const hasList = inputs.listings !== undefined
  useEffect(() => {
    if (!hasList) endSelection()
  }, [hasList])
  useScreenLeave(deactivateBulkActionMode, isOn)
  const isFocused = useIsFocused()
  useBackHandler(
    () => {
      deactivateBulkActionMode()
      return true
    },
    isOn && isFocused && !progress.isPerformingBulkAction
  )
  useEffect(() => {
    if (!isOn) return
    setIsBulkActionMode(true)
    return () => setIsBulkActionMode(false)
  }, [isOn, setIsBulkActionMode])

  const disableListingCard = (listing: Listing) => option !== undefined && !isForBulk(listing, option.code)

  /** Opens the quote summary, where the agent confirms the cost. The summary returns the listings with their prices. */
  function onBulkWithConfirmation(confirmedOption: BulkOption) {
    const { code, title, duration } = confirmedOption
    const isUpgrade = code === bulkOperationType.upgrade
    const isExtendListing = code === bulkOperationType.extend
    const headerTitle = isUpgrade
      ? 'confirm_upgrade'
      : isExtendListing
        ? 'confirm_extend_listing'
        : 'common_readvertise_title'
    openScreen('Confirmation', {
      params: {
        headerTitle: translate(headerTitle),
        bulkActionType: code,
        isExtendListing,
        ...(isUpgrade
          ? { listingIds: selectedListings.map(({ id }) => id), upgradeDescription: title, upgradeDuration: duration }
          : { listings: selectedListings }),
        confirmAction({ listingsData, gaCreditsObj }) {
          const priced = listingsData?.map(each => ({ ...selectedListings.find(({ id }) => id === each.id), ...each }))
          void run(confirmedOption, priced ?? selectedListings, gaCreditsObj)
        }
      }
    })
  }

  return {
    ...progress,
    /** Whether there are bulk actions for these listings. */
    isOffered: listings.length > 0 && options.length > 0,
    options,
    isSheetOpen,
    openSheet: () => setSheetOpen(true),
    closeSheet: () => setSheetOpen(false),
    onSelectBulkAction(next: BulkOption) {
      setSheetOpen(false)
      setSelected(none)
      setOption(next)
      void refetchInventoryQuery(next.code)
    },
    deactivateBulkActionMode,

    isOn,
    option,
    selectedCount: selectedListings.length,
    isSelected: (id: string) => selected.has(id),
    /** Returns whether the listing can't be selected for the current action. */
    disableListingCard,
    onPressItem(id: string) {
      const listing = listings.find(each => each.id === id)
      if (!listing || disableListingCard(listing)) return
      setSelected(current => {
        if (current.has(id)) return new Set([...current].filter(each => each !== id))
        return current.size < MAX_SELECTED ? new Set([...current, id]) : current
      })
    },
    selectFirst50() {
      const select = () => {
        const first = listings.slice(0, MAX_SELECTED).filter(listing => !disableListingCard(listing))
        setSelected(new Set(first.map(({ id }) => id)))
      }
      if (selectedListings.length === 0) return select()
      showDialog(translate('max_listing_limit_alert_title'), translate('max_listing_limit_alert_description'), [
        { text: translate('proceed'), onPress: select },
        { text: translate('cancel'), style: 'cancel' }
      ])
    },

    balance,
    isDisabled: ListingActionTexts.disabledBulkAction(selectedListings),
    bulkAction() {
      if (!option || selectedListings.length === 0) return
      const alert = ListingActionTexts.getBulkActionAlertsDetails(option.code, selectedListings, isCreditFlattening)
      if (!alert) return onBulkWithConfirmation(option)
      const style = option.code === bulkOperationType.delete ? 'destructive' : 'default'
      showDialog(alert.alertTitle, alert.alertDesc, [
        { text: alert.actionButtonTitle, style, onPress: () => void run(option, selectedListings) },
        { text: translate('cancel'), style: 'cancel' }
      ])
    }
  }
}

export type BulkActions = ReturnType<typeof useBulkActions>
