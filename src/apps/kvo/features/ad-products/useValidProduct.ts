import { bestEffort } from '@core/network/bestEffort'
import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ProductTypes } from '../../base/constants/adProducts'
import { NOOP, SnackbarDuration } from '../../base/constants/common'
import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import type { TextId } from '../../base/texts/Texts'
import { usePaymentLock } from '../../kit/hooks/usePaymentLock'
import { useShowSnackbar } from '../../kit/message/useShowSnackbar'
import { PAYMENT_ERROR_TEXTS, REJECTION_TEXTS, renewalErrorText } from '../../stores/credits/faults'
import { type ActionPlace, originOf } from '../../stores/credits/originOf'
import type { AdProduct, Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { refreshRanksLater } from '../my-listings/offers'
import { renewalConfirmation, zephraConfirmation } from './productConfirmations'
import { useProductAnalytics } from './useProductAnalytics'

export interface ValidProductOptions {
  listing: Listing
  product: AdProduct
  /** In credits. Undefined if unknown. */
  charge: number | undefined
  /** Credits for each weekly renewal. */
  renewalCharge: number | undefined
  place?: ActionPlace
  /** Called with the updated listing after an action. */
  setListing: (listing: Listing) => void
  /** Called after a booking, when the product has been reloaded. */
  onActivated?: () => void
}

const zephras: readonly string[] = [ProductTypes.Zephra, ProductTypes.ZephraPro]

/** Books an ad product, and switches its weekly renewal on or off. Use in observers only. */
export function useValidProduct(options: ValidProductOptions) {
  const { listing, charge, renewalCharge, place, setListing, onActivated } = options
  const store = useStore()
  const { adProductDetails, balanceCredit, listingPrices, listings, payments } = store
  const { formatMessage, locale } = useLocalize()
  const dialog = useAlertDialog()
  const snackbar = useGlobalSnackbar()
  const showSnackbar = useShowSnackbar()
  const navigation = useNavigation<ScreenNavigation>()
  const [selectedRenewal, setSelectedRenewal] = useState<boolean>()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  // A deep link may have opened this screen while another product is being booked.
  const isBusy = isLocked || listingPrices.fetchInfo.isLoading
  const [isConfirmed, setConfirmed] = useState(false)
  const [isRenewalCancelled, setRenewalCancelled] = useState(false)
  // Overrides the listing's state if the listing can't be reloaded, so that the agent doesn't book twice.
  const [bookedState, setBookedState] = useState<Pick<AdProduct, 'isActive' | 'isAuto'>>()
  const product = { ...options.product, ...bookedState }
  const analytics = useProductAnalytics(listing, charge)

  const { id: listingId } = listing
  const { productType, isActive } = product
  // Before the booking, the selected renewal is only stored on this screen.
  const isAuto = (isActive ? undefined : selectedRenewal) ?? product.isAuto === true
  const workingCopy = { ...product, isAuto }
  const isPro = productType === ProductTypes.ZephraPro
  const isFromNotification = () => listings.isDisplayedListingFromNotification

  /**
   * Reloads a balance that seems too low, in case the agent has bought credits. Resolves to undefined if that fails.
   * The service then decides whether the agent has enough credits.
   */
  const loadBalance = async (needed = 0) => {
    let isLoaded = (balanceCredit.data ?? Number.NEGATIVE_INFINITY) >= needed
    if (!isLoaded) {
      await runLocked(async () => {
        isLoaded = (await bestEffort(balanceCredit.getAvailableCredit())) === true
      })
    }
    return isLoaded ? balanceCredit.data : undefined
  }
  const confirmationData = () => ({
    product: workingCopy,
    renewalCharge,
    balance: balanceCredit.data,
    formatMessage,
    locale
  })

  const showNoCreditsSnackbar = () =>
    snackbar.show({
      message: formatMessage({ id: 'ad_product_.get.unavailable.credit' }),
      actionText: formatMessage({ id: 'common.ok' }),
      onActionPress: NOOP
    })

  /** Shows an alert that stays until the agent closes it. */
  const alert = (description: TextId, onPress: () => void = NOOP, reason?: TextId) =>
    dialog.show({
      title: formatMessage({ id: 'common.alert' }),
      description: formatMessage({ id: description }),
      subDescription: reason && formatMessage({ id: reason }),
      buttons: [{ text: formatMessage({ id: 'common.ok' }), onPress }]
    })

  /** Reloads the listing. Also reloads prices and credits, unless a payment has already done so. */
  const refresh = (isPaid: boolean) => {
    if (!isPaid) {
      void payments.reloadCredits()
      void listingPrices.prices(listingId)
    }
    void listings.updateListingAfterRepost(listingId, {
      onSuccess: setListing,
      // Don't block the screen with a loader: the agent already knows whether the booking or renewal change worked.
      isLoaderHidden: true,
      // Don't require the list of listings: it may not be loaded if the agent has come from another screen.
      isListOptional: true,
      statusCode: listing.statusCode
    })
    refreshRanksLater(store)
  }

  const fetchDetail = (onLoaded?: () => void) => {
    const callback = onLoaded && (() => setTimeout(onLoaded))
    void adProductDetails.fetchAdProductDetail(listingId, productType, callback, callback)
  }

  const handleConfirmAdProduct = async () => {
    if (isPro) analytics.sendZephraProAnswer('confirm')
    analytics.sendBookAnalyticsEvent(workingCopy)
    let isBooked = false
    let refusal: Refusal | undefined
    await runLocked(async () => {
      await listingPrices.activateAdProduct({
        listingId,
        productType,
        charge,
        isAuto,
        origin: originOf(place === 'performance' ? 'performance' : 'listing', isFromNotification()),
        successCallback: () => {
          isBooked = true
        },
        failureCallback: reason => {
          refusal = reason
        }
      })
    })
    if (isBooked) {
      fetchDetail(onActivated)
      setBookedState({ isActive: true, isAuto })
      setConfirmed(true)
    } else if (refusal) {
      const { code = '' } = refusal
      const errorText = PAYMENT_ERROR_TEXTS[code]
      if (errorText) showSnackbar(formatMessage({ id: errorText }), SnackbarDuration.DurationToRead)
      else alert('listing.product.activate.failure', () => continueWhenReady(navigation.goBack), REJECTION_TEXTS[code])
    } else return
    refresh(true)
  }

  const handleCancelAdProduct = () => {
    if (isPro) analytics.sendZephraProAnswer('cancel')
  }

  const displayConfirmZephraAlert = () =>
    dialog.show({
      ...zephraConfirmation(confirmationData(), listing, charge),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }), onPress: handleCancelAdProduct },
        { text: formatMessage({ id: 'common.confirm' }), onPress: () => void handleConfirmAdProduct() }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })

  const activateAdProduct = async () => {
    const { signInCount } = store.auth
    const balance = await loadBalance(charge)
    // Don't charge an agent who has signed out meanwhile.
    if (signInCount !== store.auth.signInCount) return
    if (balance !== undefined && charge !== undefined && balance < charge) {
      analytics.sendBookAnalyticsEvent(workingCopy)
      showNoCreditsSnackbar()
    } else if (zephras.includes(productType) && !isActive) displayConfirmZephraAlert()
    else await handleConfirmAdProduct()
  }

  const handleConfirmAutoAdProduct = async () => {
    analytics.sendConfirmAutoAnalytics(product)
    let isSwitched: Outcome
    let refusal: Refusal | undefined
    await runLocked(async () => {
      isSwitched = await listingPrices.toggleAutoRenewal({
        listingId,
        productType,
        actionAdProduct: isAuto ? 'disableAuto' : 'enableAuto',
        origin: originOf(place === 'performance' ? 'performanceRenewal' : 'renewal', isFromNotification()),
        failureCallback: reason => {
          refusal = reason
        }
      })
    })
    if (!isSwitched) return refusal && alert(renewalErrorText(refusal.code))
    fetchDetail()
    setBookedState({ isActive: true, isAuto: !isAuto })
    if (isAuto) setRenewalCancelled(true)
    else setConfirmed(true)
    refresh(false)
  }

  const handleCancelAutoAdProduct = () => analytics.sendCancelAutoAnalytics(product)

  const confirmRenewalChange = () =>
    dialog.show({
      ...renewalConfirmation(confirmationData()),
      buttons: [
        {
          text: formatMessage({ id: isAuto ? 'common.no.thanks' : 'common.cancel' }),
          onPress: handleCancelAutoAdProduct
        },
        {
          text: formatMessage({ id: isAuto ? 'common.yes.cancel.it' : 'common.confirm' }),
          onPress: () => void handleConfirmAutoAdProduct()
        }
      ],
      configs: { buttons: { isNotUppercase: true, isColum: isAuto, isReverse: isAuto } }
    })

  const handleSetOnAuto = async () => {
    const { signInCount } = store.auth
    // Agents without credits can still switch the renewal off.
    const balance = isAuto ? undefined : await loadBalance(1)
    if (signInCount !== store.auth.signInCount) return
    if (balance === 0) return showNoCreditsSnackbar()
    if (!isActive) return setSelectedRenewal(!isAuto)
    analytics.sendAutoAnalyticEvent(product)
    confirmRenewalChange()
  }

  return { product: workingCopy, isBusy, isConfirmed, isRenewalCancelled, activateAdProduct, handleSetOnAuto }
}
