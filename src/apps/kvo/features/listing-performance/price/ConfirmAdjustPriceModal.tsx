import { injectViewId } from '@platform/react/injectViewId'
import { PressGuard } from '@vimble/front/PressGuard'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Modal } from '@vimble/packages/kelvaro/Modal'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { usePaymentLock } from '../../../kit/hooks/usePaymentLock'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { type Confetti, ConfettiOverlay } from '../../../kit/overlay/ConfettiOverlay'
import { useStore } from '../../../stores/StoreProvider'
import { useCopyToSembrio } from '../../listing-editor/offers'
import { useLpiEvent } from '../useLpiEvent'
import { useShownListing } from '../useShownListing'
import { proposedPrice } from './proposedPrice'
import { priceText } from './usePriceInsightsInfo'

interface FooterProps {
  /** Texts of the secondary and the primary button. */
  texts: readonly [TextId, TextId]
  onSecondaryPress: () => void
  onPrimaryPress: () => void
  isUpdating: boolean
}

function Footer({ texts, onSecondaryPress, onPrimaryPress, isUpdating }: FooterProps) {
  const themeStyles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  const [secondary, primary] = texts
  return (
    <View style={themeStyles.adjustPriceFooterContainer}>
      <Button
        {...injectViewId('confirm-price-back')}
        type="secondary"
        disabled={isUpdating}
        style={themeStyles.adjustPriceFooterButtonContainer}
        onPress={onSecondaryPress}
      >
        <Button.Text>{formatMessage({ id: secondary })}</Button.Text>
      </Button>
      <Button
        {...injectViewId('confirm-price-update')}
        type="primary"
        loading={isUpdating}
        style={themeStyles.adjustPriceFooterButtonContainer}
        onPress={onPrimaryPress}
      >
        <Button.Text>{formatMessage({ id: primary })}</Button.Text>
      </Button>
      {/* Ignores a second press, because these buttons replace others in the same place. */}
      <PressGuard resetKey={primary} />
    </View>
  )
}

/**
 * Dialog that asks the agent to confirm the new price, and shows the result. After an error, the form for the price
 * opens again.
 */
export const ConfirmAdjustPriceModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const sendLpiEvent = useLpiEvent()
  const listing = useShownListing()
  const { runLocked } = usePaymentLock()
  const confetti = useRef<Confetti>(null)
  const { isSuccess, loading } = service.status
  const isUpdating = service.data.showUpdatingState && !isSuccess
  const price = proposedPrice(service)
  /** Price before the change. The listing already has its new price while this dialog is still open. */
  const [oldPrice] = useState(listing?.price?.value)
  /** Whether the agent is being asked to change the price on Sembrio, too. */
  const [isAskingAboutSembrio, setAskingAboutSembrio] = useState(false)
  const { copyToSembrio, copyFault } = useCopyToSembrio()
  const [errorText, setErrorText] = useState<string>()

  useEffect(() => {
    if (!isSuccess) return
    confetti.current?.play()
    // Reload the dates of price changes, so that the chart marks today's change.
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
  const updateCopy = async () => {
    if (listing) setErrorText(copyFault(await copyToSembrio(listing.id)))
  }
  const handleUpdatePrice = (afterUpdate?: () => Promise<unknown>) => {
    if (!listing || loading) return
    setAskingAboutSembrio(false)
    service.setShowUpdatingState(true)
    void runLocked(() => service.updatePriceOfSelectedListing(Number(service.agentId), listing, price, afterUpdate))
    sendLpiEvent('AdjustPriceUpdateClick', { listingId: listing.id })
  }

  const texts = (): [title: TextId, text: string] => {
    if (isSuccess) {
      const newPrice = formatMessage({ id: 'confirm_adjust_price_modal.new_price' }, { price: priceText(price) })
      return ['confirm_adjust_price_modal.done', newPrice]
    }
    if (isAskingAboutSembrio) {
      const description = formatMessage({ id: 'cross_listing.update_on_sbo_alert_description' })
      return ['cross_listing.update_on_sbo_alert_title', description]
    }
    const prices = { from: priceText(oldPrice ?? listing?.price?.value ?? ''), to: priceText(price) }
    return ['confirm_adjust_price_modal.title', formatMessage({ id: 'confirm_adjust_price_modal.prices' }, prices)]
  }
  const [title, text] = texts()
  return (
    <ModalWindow
      animationType="fade"
      onRequestClose={() => {
        if (isSuccess) close()
        else if (isAskingAboutSembrio) setAskingAboutSembrio(false)
        else if (!isUpdating) goBack()
      }}
    >
      <View style={styles.backdrop}>
        <Modal style={styles.card}>
          <Modal.Body>
            <Text role={isSuccess ? 'status' : 'heading'} typography="label/l" testID="confirm-price-title">
              {formatMessage({ id: title })}
            </Text>
            <Text typography="body/s" style={styles.text}>
              {text}
            </Text>
            {errorText ? (
              <Text role="alert" typography="body/s" style={styles.text}>
                {errorText}
              </Text>
            ) : null}
            {isSuccess ? (
              <Button {...injectViewId('confirm-price-done')} type="primary" style={styles.done} onPress={close}>
                <Button.Text>{formatMessage({ id: 'common.done' })}</Button.Text>
              </Button>
            ) : isAskingAboutSembrio ? (
              <Footer
                texts={['cross_listing.update_on_sbo_alert_decline', 'cross_listing.update_on_sbo_alert_confirm']}
                isUpdating={isUpdating}
                onSecondaryPress={() => handleUpdatePrice()}
                onPrimaryPress={() => handleUpdatePrice(updateCopy)}
              />
            ) : (
              <Footer
                texts={['confirm_adjust_price_modal.back', 'confirm_adjust_price_modal.update']}
                isUpdating={isUpdating}
                onSecondaryPress={goBack}
                onPrimaryPress={() => (listing?.isSboCrossListed ? setAskingAboutSembrio(true) : handleUpdatePrice())}
              />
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
