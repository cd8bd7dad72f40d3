import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import { ProductTypes } from '../../base/constants/adProducts'
import { SnackbarDuration } from '../../base/constants/common'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { Flash } from '../../kit/icons/Flash'
import { PromoteListingIcon } from '../../kit/icons/PromoteListingIcon'
import { ProductType } from '../../stores/ad-products/upsellContent'
import { change } from '../../stores/change'
import { PaymentErrorCode, paymentErrorText } from '../../stores/credits/faults'
import { originOf } from '../../stores/credits/originOf'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

export interface Steps {
  /** Starts the confetti animation. */
  animationCallback?: () => void
  /** Called once the agent has had time to see the success message. */
  success?: () => void
  /** Called if we can't tell whether the purchase succeeded. Ordering again could then cost twice. */
  onUnknownOutcome?: () => void
}

interface Product {
  type: ProductType
  activate: (onSuccess: () => void, onFailure: (refusal: Refusal) => void) => Promise<Outcome>
  message: TextId
  /**
   * Message if we can't tell whether the purchase succeeded. Names the product, because the next offer may already be
   * visible.
   */
  unknown: TextId
  icon: typeof Flash
}

const successMessageDuration = 1200

/** Buys the offered product at the price that the agent has seen. Use in observers only. */
export function useConfirmationAction(listing: Listing) {
  const { id: listingId } = listing
  const { upsellService, promotedListingService, listingPrices } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const { adCreditPrice, promotedConfig } = upsellService.upsellContent
  /** Whether this listing's offer is still open. A deep link may have opened another listing's offer meanwhile. */
  const isOpen = () => upsellService.listingId === String(listingId)
  const setOverlay = (changes: Partial<typeof upsellService.overlayState>) => {
    if (!isOpen()) return
    change(upsellService, { overlayState: { ...upsellService.overlayState, ...changes } })
  }

  const showError = ({ code }: Refusal, unknown: TextId) => {
    setOverlay({ animated: true, isVisible: false })
    if (code === PaymentErrorCode.PriceChanged && isOpen()) void upsellService.getUpsellContent({ listing })
    const errorText = code === PaymentErrorCode.OutcomeUnknown ? unknown : paymentErrorText(code)
    snackbar.show({
      message: formatMessage({ id: errorText ?? 'generic.error.msg' }),
      duration: errorText ? SnackbarDuration.DurationToRead : SnackbarDuration.DurationLong
    })
  }

  const buy = async (
    { type, activate, message, unknown, icon }: Product,
    { animationCallback, success, onUnknownOutcome }: Steps
  ) => {
    let refusal: Refusal | undefined
    let hasSucceeded = false
    const handleSuccess = () => {
      hasSucceeded = true
      if (isOpen()) change(upsellService, { bought: [...upsellService.bought, type] })
      setOverlay({ isVisible: true, message: formatMessage({ id: message }), animated: true, isLoader: false, icon })
      animationCallback?.()
    }
    const handleRejection = (reason: Refusal) => {
      refusal = reason
      showError(reason, unknown)
    }
    await activate(handleSuccess, handleRejection)
    // Hide the loader: another screen had already sent this order, and handles the outcome.
    if (!hasSucceeded && !refusal && upsellService.overlayState.isLoader) setOverlay({ isVisible: false })
    if (refusal?.code === PaymentErrorCode.OutcomeUnknown) onUnknownOutcome?.()
    if (!hasSucceeded) return
    await new Promise(resolve => setTimeout(resolve, successMessageDuration))
    setOverlay({ isVisible: false })
    success?.()
    upsellService.clearTrackingCounter()
  }

  return {
    activateZephra: (steps: Steps) =>
      buy(
        {
          type: ProductType.Zephra,
          message: 'zephra.activated',
          unknown: 'zephra.unknown',
          icon: Flash,
          activate: (successCallback, failureCallback) =>
            listingPrices.activateAdProduct({
              listingId,
              productType: ProductTypes.Zephra,
              charge: adCreditPrice || undefined,
              isAuto: false,
              origin: originOf('listing'),
              successCallback,
              failureCallback
            })
        },
        steps
      ),
    promoteListing: (steps: Steps) =>
      buy(
        {
          type: ProductType.PromotedListing,
          message: 'listing.promoted',
          unknown: 'listing.promoted.unknown',
          icon: PromoteListingIcon,
          activate: (onSuccess, onFailure) =>
            promotedListingService.createCampaign(String(listingId), promotedConfig, onSuccess, onFailure)
        },
        steps
      )
  }
}
