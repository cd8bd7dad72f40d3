import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { InAppPurchase } from '@platform/vendors/InAppPurchase'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SnackbarDuration } from '../../base/constants/common'
import { useFullScreenLoading } from '../../base/contexts/useFullScreenLoading'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../../kit/button/Button'
import { usePaymentLock } from '../../kit/hooks/usePaymentLock'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { useShowSnackbar } from '../../kit/message/useShowSnackbar'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { CheckoutSection } from './CheckoutSection'
import { CreditPlaceholder } from './CreditPlaceholder'
import { CreditSection } from './CreditSection'
import { CustomerCareInfo } from './CustomerCareInfo'
import { OrderNotice } from './OrderNotice'
import PurchaseWarning from './PurchaseWarning'

/** Screen to buy a pack of ad credits through the phone's app store. */
export const BuyAdCreditsScreen = observer(() => {
  const { inAppPurchase } = useStore()
  const { buyAdCredits: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const loading = useFullScreenLoading()
  const snackbar = useGlobalSnackbar()
  const showSnackbar = useShowSnackbar()
  const { runLocked } = usePaymentLock()
  const scroll = useRef<ScrollView>(null)
  useEffect(() => {
    void inAppPurchase.fetchCatalogue()
    return inAppPurchase.clearCompletedOrder
  }, [inAppPurchase])

  const { catalogue, catalogueInfo, isBuying, paymentNotificationFailure } = inAppPurchase
  const price = catalogue?.mobileBff?.grandTotal
  const canBuy = InAppPurchase.isThere && !paymentNotificationFailure

  const buy = () =>
    runLocked(async () => {
      loading.show({ loadingText: formatMessage({ id: 'buy_ad_credits.buying' }) })
      const purchaseOutcome = await inAppPurchase.buyPack().finally(loading.dismiss)
      // No message if the agent has cancelled the purchase.
      if (purchaseOutcome === false) snackbar.show({ message: formatMessage({ id: 'buy_ad_credits.failed' }) })
      if (purchaseOutcome === 'held')
        showSnackbar(formatMessage({ id: 'buy_ad_credits.held' }), SnackbarDuration.DurationToRead)
      if (purchaseOutcome === true) scroll.current?.scrollTo({ y: 0 })
    })

  const renderPack = () => {
    if (catalogue) {
      return (
        <>
          <CreditSection catalogue={catalogue} disabled={!canBuy} />
          <CheckoutSection catalogue={catalogue} />
        </>
      )
    }
    if (!catalogueInfo.error) return <CreditPlaceholder />
    return (
      <LoadFailure
        testID="ad-credit-offer"
        text="buy_ad_credits.offer_failed"
        onRetry={() => void inAppPurchase.fetchCatalogue()}
      />
    )
  }

  return (
    <View {...injectViewId('buy-ad-credits')} style={styles.container}>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        <OrderNotice />
        {renderPack()}
        <PurchaseWarning />
        <CustomerCareInfo />
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        {InAppPurchase.isThere ? (
          <Button
            id="ad-credit-buy"
            size={Button.sizes.Large}
            title={{
              name: price
                ? formatMessage({ id: 'buy_ad_credits.buy_for' }, { price })
                : formatMessage({ id: 'buy_ad_credits.buy' })
            }}
            disabled={!canBuy || !price}
            isLoading={isBuying}
            withThrottle
            onPress={() => void buy()}
          />
        ) : (
          <Text id="ad-credit-phone-only" type={Text.types.BodyRegular2}>
            {formatMessage({ id: 'buy_ad_credits.phone_only' })}
          </Text>
        )}
      </View>
    </View>
  )
})
