import { useEffect, useState } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { ConfirmationModal } from '../../kit/modal/ConfirmationModal'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'
import { getOutdoneText } from '../../stores/ad-products/outdoneTexts'
import type { ProductState } from '../../stores/ad-products/upsellContent'
import { useStore } from '../../stores/StoreProvider'
import { ConfirmationModalContent } from './ConfirmationModalContent'

interface OfferConfirmationProps {
  isVisible: boolean
  isPromoted: boolean
  credit: number
  onConfirm: () => void
  onClose: () => void
  /** Receives the loaded products, because the store ignores the response to an earlier request from the screen. */
  onProductsLoaded?: (products: ProductState[]) => void
}

/** Asks for confirmation before the agent pays for an offer. Use in observers only. */
export function OfferConfirmation(props: OfferConfirmationProps) {
  const { isVisible, isPromoted, credit, onConfirm, onClose, onProductsLoaded } = props
  const { formatMessage } = useLocalize()
  const adCreditsEnabled = useAdCreditsFlag()
  const { upsellService: service } = useStore()
  const { promotedConfig, adProductStatus } = service.upsellContent
  const { listingId } = service
  // Load the products here, because posting the listing may just have booked some.
  const [products, setProducts] = useState<ProductState[]>()
  const isDue = isVisible && !isPromoted
  useEffect(() => {
    const callback = (loaded: ProductState[]) => {
      setProducts(loaded)
      onProductsLoaded?.(loaded)
    }
    if (isDue && listingId) void service.fetchAdProductStatus({ listingId, callback })
  }, [service, isDue, listingId, onProductsLoaded])
  return (
    <ConfirmationModal
      id="upsell-confirmation"
      isVisible={isVisible}
      title={formatMessage({ id: 'upsell.confirm.title' })}
      primaryLabel={formatMessage({ id: 'common.confirm' })}
      onPressPrimary={onConfirm}
      secondaryLabel={formatMessage({ id: 'common.cancel' })}
      onPressSecondary={onClose}
      onClosePress={onClose}
      onBackButtonPress={onClose}
    >
      <ConfirmationModalContent
        id="upsell"
        isPromoted={isPromoted}
        credit={credit}
        days={promotedConfig.duration}
        adCreditsEnabled={adCreditsEnabled}
        replacementWarning={getOutdoneText(products ?? adProductStatus?.products, formatMessage)}
      />
    </ConfirmationModal>
  )
}
