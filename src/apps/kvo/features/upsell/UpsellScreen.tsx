import { listingsChanged } from '@core/host-bridge/hostBridge'
import { useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type UPSELL_SCREEN, UPSELL_SUCCESS_SCREEN } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { useUpsell } from '../../kit/hooks/useUpsell'
import { Cancel } from '../../kit/icons/Cancel'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { NavBar } from '../../kit/nav-bar/NavBar'
import { ActivationAlert } from '../../kit/notification-alert/ActivationAlert'
import { ConfettiOverlay } from '../../kit/overlay/ConfettiOverlay'
import { VimbleProgressBar } from '../../kit/VimbleProgressBar'
import { ProductType } from '../../stores/ad-products/upsellContent'
import { change } from '../../stores/change'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { BottomButton } from './BottomButton'
import { listingDetailInfo, zephraRegularSubtitle } from './content/listingTexts'
import { MediaContent } from './content/MediaContent'
import { DisclaimerModal } from './DisclaimerModal'
import { LoadingWidget } from './LoadingWidget'
import { OfferConfirmation } from './OfferConfirmation'
import { OfferOverlay } from './OfferOverlay'
import { TabbedMediaViewer } from './TabbedMediaViewer'
import { useOpenedOffer } from './useOpenedOffer'
import { useOrder } from './useOrder'
import { useUpsellTrackingUtils } from './useUpsellTrackingUtils'

/** Progress in percent once the listing has been posted. */
const postedPercentage = 50

const Offer = observer(({ listing }: { listing: Listing }) => {
  const { upsellService: service } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const { top } = useSafeAreaInsets()
  const { isZephraEligible, isPromotedListingEligible } = useUpsell()
  const { isReady, hasFailed, retry } = useOpenedOffer(listing, { isFirstScreen: true })
  const { isLocked, continueWith, order, confetti } = useOrder(listing)
  const { trackPromote, trackZephra } = useUpsellTrackingUtils(listing.id)
  const [product, setProduct] = useState<ProductType>(() =>
    isZephraEligible() ? ProductType.Zephra : ProductType.PromotedListing
  )
  const [selectedIndex, setSelectedIndex] = useState(0)
  const [isConfirming, setConfirming] = useState(false)
  const [isDisclaimerOpen, setDisclaimerOpen] = useState(false)
  // Notify the lists that a listing was posted, because the screens that post listings leave that to this screen.
  useEffect(() => listingsChanged.next(), [])

  const isPromoted = product === ProductType.PromotedListing
  const { upsellContent } = service
  const price = isPromoted ? upsellContent.promotedConfig.budget : upsellContent.adCreditPrice
  const isOnSale = isReady && price > 0
  const isRegular = selectedIndex === 1

  /** Continues to the other offer, if there is one, or else to the summary. */
  const showNextOffer = () => {
    if (!isPromoted && isPromotedListingEligible()) {
      change(service, { progressPercentage: service.progressPercentage + 25 })
      setProduct(ProductType.PromotedListing)
      setSelectedIndex(0)
    } else continueWith(() => navigation.replace(UPSELL_SUCCESS_SCREEN, { listing }))
  }
  const track = (isAccepted: boolean) =>
    isPromoted ? trackPromote({ isPromote: isAccepted }) : trackZephra({ isZephra: isAccepted })
  const decline = () => {
    track(false)
    service.clearTrackingCounter()
    showNextOffer()
  }

  const handlePrimaryActionConfirmationModal = () => {
    if (isLocked) return
    setConfirming(false)
    order(product, {
      success: () => {
        track(true)
        showNextOffer()
      },
      // Continue without a message: the summary at the end shows which products are active.
      onUnknownOutcome: showNextOffer
    })
  }

  const selectTab = (index: number) => {
    change(
      service,
      index === 0
        ? { trackUpsellClick: service.trackUpsellClick + 1 }
        : { trackRegularClick: service.trackRegularClick + 1 }
    )
    setSelectedIndex(index)
  }
  const openDisclaimer = () => {
    change(service, { trackPromoteInfoClick: service.trackPromoteInfoClick + 1 })
    setDisclaimerOpen(true)
  }
  const closeDisclaimer = () => setDisclaimerOpen(false)

  const link = (testID: string, text: string, onPress: () => void) => (
    <Text testID={testID} role="button" typography="label/s" underline style={styles.link} onPress={onPress}>
      {text}
    </Text>
  )
  const notNow = link('upsell-not-now', formatMessage({ id: 'upsell.not_now' }), decline)
  const hasNoOffer = hasFailed || (isReady && !isOnSale)
  const title = formatMessage({ id: isPromoted ? 'nav.promote.title' : 'nav.zephra.title' })
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <NavBar type="title-caption" safeArea title={title} rightIcon={Cancel} onRightIconPress={navigation.goBack} />
      <VimbleProgressBar label={title} percentage={postedPercentage + service.progressPercentage} />
      {!isReady && !hasFailed && <LoadingWidget />}
      {hasNoOffer && (
        <View style={styles.failure}>
          <LoadFailure testID="upsell-failed" text="upsell.failed" onRetry={retry} />
          {notNow}
        </View>
      )}
      {isOnSale && (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <Text typography="body/s" color="text/active/secondary">
              {listingDetailInfo({ listing, formatMessage })}
            </Text>
            <TabbedMediaViewer
              data={MediaContent({
                isPromoted,
                subtitle: formatMessage({ id: isPromoted ? 'upsell.promote.subtitle' : 'upsell.zephra.subtitle' }),
                zephraRegularSubtitle: zephraRegularSubtitle({
                  district: listing.location?.districtText,
                  formatMessage
                }),
                data: { ...upsellContent, creditPrice: price },
                formatMessage
              })}
              selectedIndex={selectedIndex}
              onTabChange={selectTab}
            />
            {isPromoted && link('upsell-explain', formatMessage({ id: 'upsell.promote.disclaimer' }), openDisclaimer)}
            <SnackbarSpacer />
          </ScrollView>
          <BottomButton
            id="upsell"
            buttonText={formatMessage({
              id: isRegular ? 'upsell.stay.regular' : isPromoted ? 'upsell.get.promote' : 'upsell.get.zephra'
            })}
            buttonPress={() => {
              if (isLocked) return
              if (isRegular) decline()
              else setConfirming(true)
            }}
          >
            {!isRegular && notNow}
          </BottomButton>
        </>
      )}
      <OfferConfirmation
        isVisible={isConfirming}
        isPromoted={isPromoted}
        credit={price}
        onConfirm={handlePrimaryActionConfirmationModal}
        onClose={() => setConfirming(false)}
      />
      <DisclaimerModal
        id="upsell-disclaimer"
        title={formatMessage({ id: 'upsell.promote.disclaimer' })}
        isVisible={isDisclaimerOpen}
        onClosePress={closeDisclaimer}
        onDismiss={closeDisclaimer}
        onBackButtonPress={closeDisclaimer}
      />
      <ActivationAlert style={[styles.alert, { top }]} />
      <ConfettiOverlay ref={confetti} />
      <OfferOverlay />
    </Surface>
  )
})

/** Offers ad products for a listing that has just been posted, one after the other. */
export function UpsellScreen() {
  const { listing } = useRoute<ScreenRoute<typeof UPSELL_SCREEN>>().params
  return <Offer key={listing.id} listing={listing} />
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 16 },
  failure: { flex: 1, justifyContent: 'center' },
  link: { alignSelf: 'center', padding: 8 },
  alert: { position: 'absolute', left: 0, right: 0, zIndex: 1 }
})
