import { useRef } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { usePaymentLock } from '../../kit/hooks/usePaymentLock'
import type { Confetti } from '../../kit/overlay/ConfettiOverlay'
import { ProductType } from '../../stores/ad-products/upsellContent'
import { change } from '../../stores/change'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { type Steps, useConfirmationAction } from './useConfirmationAction'

/** Time for the confirmation's bottom sheet to close, in ms. */
const closeDuration = 500

/** Orders the confirmed product, and blocks the screen until the outcome is known. Use in observers only. */
export function useOrder(listing: Listing) {
  const { upsellService } = useStore()
  const { formatMessage } = useLocalize()
  const { isLocked, runLocked, continueWhenReady: continueWith } = usePaymentLock()
  const { activateZephra, promoteListing } = useConfirmationAction(listing)
  const confetti = useRef<Confetti>(null)

  const order = (product: ProductType, steps: Omit<Steps, 'animationCallback'>) => {
    change(upsellService, {
      overlayState: { isVisible: true, message: formatMessage({ id: 'common.loading' }), isLoader: true }
    })
    void runLocked(async () => {
      await new Promise(resolve => setTimeout(resolve, closeDuration))
      const activate = product === ProductType.PromotedListing ? promoteListing : activateZephra
      await activate({ ...steps, animationCallback: () => confetti.current?.play() })
    })
  }
  return { isLocked, continueWith, order, confetti }
}
