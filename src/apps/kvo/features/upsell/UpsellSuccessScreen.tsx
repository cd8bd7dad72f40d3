import { useRoute } from '@react-navigation/native'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ListingStatusCodes } from '../../base/constants/listings'
import { LIST, type UPSELL_SUCCESS_SCREEN } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { openURL } from '../../kit/links/openURL'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { NavBar } from '../../kit/nav-bar/NavBar'
import { ConfettiOverlay } from '../../kit/overlay/ConfettiOverlay'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'
import { VimbleProgressBar } from '../../kit/VimbleProgressBar'
import { type ProductState, ProductType } from '../../stores/ad-products/upsellContent'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { BottomButton } from './BottomButton'
import { contentData } from './contentData'
import { LoadingWidget } from './LoadingWidget'
import { OfferConfirmation } from './OfferConfirmation'
import { OfferOverlay } from './OfferOverlay'
import { SummaryCard } from './SummaryCard'
import { UpsellFeedbackCmp } from './UpsellFeedbackCmp'
import { useOpenedOffer } from './useOpenedOffer'
import { useOrder } from './useOrder'
import { useUpsellTrackingUtils } from './useUpsellTrackingUtils'

const Summary = observer(({ listing }: { listing: Listing }) => {
  const { upsellService: service } = useStore()
  const { formatMessage } = useLocalize()
  const adCreditsEnabled = useAdCreditsFlag()
  const { isReady, hasFailed, retry } = useOpenedOffer(listing)
  const { isLocked, order, confetti } = useOrder(listing)
  const { trackDonePromote, trackDoneZephra, trackFeedback } = useUpsellTrackingUtils(listing.id)
  const [products, setProducts] = useState<ProductState[]>()
  const [product, setProduct] = useState<ProductType>(ProductType.Zephra)
  const [isConfirming, setConfirming] = useState(false)
  const loadProducts = () => void service.fetchAdProductStatus({ listingId: listing.id, callback: setProducts })
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once when the screen opens
  useEffect(loadProducts, [])

  const isPromoted = product === ProductType.PromotedListing
  const { upsellContent, productInfo } = service
  const openConfirmation = (selectedProduct: ProductType) => () => {
    if (isLocked) return
    setProduct(selectedProduct)
    setConfirming(true)
  }

  const handlePrimaryActionConfirmationModal = () => {
    if (isLocked) return
    setConfirming(false)
    order(product, {
      success: () => {
        loadProducts()
        if (isPromoted) trackDonePromote()
        else trackDoneZephra()
      },
      onUnknownOutcome: loadProducts
    })
  }

  const productStates = service.withBought(products ?? upsellContent.adProductStatus?.products)
  const isActive = (type: string) => productStates.some(({ productType, isActive }) => productType === type && isActive)
  const priceOf = (type: string) =>
    type === ProductType.PromotedListing ? upsellContent.promotedConfig.budget : upsellContent.adCreditPrice
  const rows = contentData({
    formatMessage,
    // Leaves out inactive products that the listing can't have, or that have no price.
    eligibleProducts: productInfo.filter(
      ({ product: type, eligible }) => isActive(type) || (eligible && priceOf(type) > 0)
    ),
    upsellContent,
    products: productStates,
    bought: service.bought,
    handleZephraModal: openConfirmation(ProductType.Zephra),
    handlePromoteModal: openConfirmation(ProductType.PromotedListing),
    adCreditsEnabled
  })
  const title = formatMessage({ id: 'upsell.summary.title' })
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <NavBar type="title-caption" safeArea title={title} />
      <VimbleProgressBar label={title} percentage={100} />
      {!isReady && !hasFailed && <LoadingWidget />}
      {hasFailed && (
        <View style={styles.failure}>
          <LoadFailure testID="upsell-failed" text="upsell.failed" onRetry={retry} />
        </View>
      )}
      {isReady && (
        <ScrollView contentContainerStyle={styles.content}>
          {rows.map(row => (
            <SummaryCard {...row} key={row.key} />
          ))}
          <UpsellFeedbackCmp onFeedback={trackFeedback} />
        </ScrollView>
      )}
      <BottomButton
        id="upsell-summary"
        buttonText={formatMessage({ id: 'upsell.summary.done' })}
        buttonPress={() => {
          // Open the active listings, because the agent may have posted this one from another list, such as the drafts.
          if (!isLocked) openURL(LIST, { queryParams: { status_code: ListingStatusCodes.Active } })
        }}
      />
      <OfferConfirmation
        isVisible={isConfirming}
        isPromoted={isPromoted}
        credit={priceOf(product)}
        onConfirm={handlePrimaryActionConfirmationModal}
        onClose={() => setConfirming(false)}
        onProductsLoaded={setProducts}
      />
      <ConfettiOverlay ref={confetti} />
      <OfferOverlay />
    </Surface>
  )
})

/** Summary of the listing's ad products, with buttons to buy those that it doesn't have yet. */
export function UpsellSuccessScreen() {
  const { listing } = useRoute<ScreenRoute<typeof UPSELL_SUCCESS_SCREEN>>().params
  return <Summary key={listing.id} listing={listing} />
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  content: { padding: 16, gap: 16 }
})
