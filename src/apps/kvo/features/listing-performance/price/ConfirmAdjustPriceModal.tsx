import { injectViewId } from '@platform/injectViewId'
import { PressRest } from '@vimble/front/PressRest'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Modal } from '@vimble/packages/kelvaro/Modal'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useHeldScreen } from '../../../kit/hooks/useHeldScreen'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { type Confetti, ConfettiOverlay } from '../../../kit/overlay/ConfettiOverlay'
import { useStore } from '../../../stores/StoreProvider'
import { useLpiEvent } from '../useLpiEvent'
import { useShownListing } from '../useShownListing'
import { proposedPrice } from './proposedPrice'
import { priceText } from './usePriceInsightsInfo'

interface FooterProps {
  onBackPress: () => void
  onUpdatePress: () => void
  isUpdating: boolean
}

function Footer({ onBackPress, onUpdatePress, isUpdating }: FooterProps) {
  const look = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View style={look.adjustPriceFooterContainer}>
      <Button
        {...injectViewId('confirm-price-back')}
        type="secondary"
        disabled={isUpdating}
        style={look.adjustPriceFooterButtonContainer}
        onPress={onBackPress}
      >
        <Button.Text>{formatMessage({ id: 'confirm_adjust_price_modal.back' })}</Button.Text>
      </Button>
      <Button
        {...injectViewId('confirm-price-update')}
        type="primary"
        loading={isUpdating}
        style={look.adjustPriceFooterButtonContainer}
        onPress={onUpdatePress}
      >
        <Button.Text>{formatMessage({ id: 'confirm_adjust_price_modal.update' })}</Button.Text>
      </Button>
      {/* It stands where "Continue" stood. */}
      <PressRest />
    </View>
  )
}

/** Asks before the price is changed, and tells when it has been. A refusal leads back to where it was typed. */
export const ConfirmAdjustPriceModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const sendLpiEvent = useLpiEvent()
  const listing = useShownListing()
  const { hold } = useHeldScreen()
  const confetti = useRef<Confetti>(null)
  const { isSuccess, loading } = service.status
  const isUpdating = service.data.showUpdatingState && !isSuccess
  const price = proposedPrice(service)

  useEffect(() => {
    if (!isSuccess) return
    confetti.current?.play()
    // The graph marks today, too.
    const { startDate, endDate } = service.data.dateRange
    void service.fetchListingPerformanceUpdates({ fromDate: startDate, toDate: endDate })
  }, [isSuccess, service])

  const close = () => {
    service.setShowConfirmAdjustPriceModal(false)
    service.setShowUpdatingState(false)
    service.setStatus({ isSuccess: false })
  }
  const goBack = () => {
    close()
    service.setShowAdjustPriceModal(true)
  }
  const handleUpdatePrice = () => {
    if (!listing || loading) return
    service.setShowUpdatingState(true)
    void hold(() => service.updatePriceOfSelectedListing(Number(service.agentId), listing, price))
    sendLpiEvent('AdjustPriceUpdateClick', { listingId: listing.id })
  }
  return (
    <ModalWindow
      animationType="fade"
      onRequestClose={() => {
        if (isSuccess) close()
        else if (!isUpdating) goBack()
      }}
    >
      <View style={styles.backdrop}>
        <Modal style={styles.card}>
          <Modal.Body>
            <Text role={isSuccess ? 'status' : 'heading'} typography="label/l" testID="confirm-price-title">
              {formatMessage({
                id: isSuccess ? 'confirm_adjust_price_modal.done' : 'confirm_adjust_price_modal.title'
              })}
            </Text>
            <Text typography="body/s" style={styles.text}>
              {isSuccess
                ? formatMessage({ id: 'confirm_adjust_price_modal.new_price' }, { price: priceText(price) })
                : formatMessage(
                    { id: 'confirm_adjust_price_modal.prices' },
                    { from: priceText(listing?.price?.value ?? ''), to: priceText(price) }
                  )}
            </Text>
            {listing?.isSboCrossListed ? (
              <Text typography="body/s" style={styles.text}>
                {formatMessage({ id: 'confirm_adjust_price_modal.copy' })}
              </Text>
            ) : null}
            {isSuccess ? (
              <Button {...injectViewId('confirm-price-done')} type="primary" style={styles.done} onPress={close}>
                <Button.Text>{formatMessage({ id: 'common.done' })}</Button.Text>
              </Button>
            ) : (
              <Footer isUpdating={isUpdating} onBackPress={goBack} onUpdatePress={handleUpdatePrice} />
            )}
          </Modal.Body>
        </Modal>
        <ConfettiOverlay ref={confetti} />
      </View>
    </ModalWindow>
  )
})

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16, backgroundColor: '#00000066' },
  card: { width: '100%', maxWidth: 400 },
  text: { marginTop: 8 },
  done: { marginTop: 16 }
})
