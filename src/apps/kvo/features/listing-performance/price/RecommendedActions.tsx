import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberSeparatorFormatterV2 } from '../../../base/formats/numbers'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { isActive } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useLpiEvent } from '../useLpiEvent'
import { useShownListing } from '../useShownListing'
import { AdjustPriceModal } from './AdjustPriceModal'
import { ConfirmAdjustPriceModal } from './ConfirmAdjustPriceModal'
import { comparePrice } from './comparePrice'
import { RecommendedActionCard } from './RecommendedActionCard'

/** Recommends another price if the listing costs more than similar ones nearby. */
export const RecommendedActions = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  const sendLpiEvent = useLpiEvent()
  const { listingId, showAdjustPriceModal, showConfirmAdjustPriceModal } = service.data
  const { minValueError, loading } = service.status
  const listing = useShownListing()
  const price = listing?.price?.value
  // Only recommend another price for active listings, because buyers don't see inactive ones.
  const isTooHigh =
    listing !== undefined && isActive(listing) && (comparePrice(price, service.priceInsightsResponse) ?? 0) > 0

  const proposePrice = useEffectEvent(() => {
    // Don't overwrite the price while the agent is changing it.
    if (showAdjustPriceModal || showConfirmAdjustPriceModal || loading || minValueError) return
    if (price) service.setNewSellingPrice(numberSeparatorFormatterV2(price))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only runs when the price changes
  useEffect(() => proposePrice(), [price])
  useEffect(() => {
    if (minValueError) service.setShowAdjustPriceModal(true)
  }, [service, minValueError])

  return (
    <>
      {isTooHigh && (
        <View style={styles.recommendedActionsContainer}>
          <Text role="heading" style={styles.recommendedActionsTitleText}>
            {formatMessage({ id: 'recommended_actions.title' })}
          </Text>
          <RecommendedActionCard
            title={formatMessage({ id: 'recommended_actions.card_title' })}
            description={formatMessage({ id: 'recommended_actions.card_description' })}
            buttonText={formatMessage({ id: 'recommended_actions.button' })}
            onPress={() => {
              sendLpiEvent('ActionClick', { listingId, action_type: 'price too high' })
              service.setShowAdjustPriceModal(true)
            }}
          />
        </View>
      )}
      <AdjustPriceModal />
      {showConfirmAdjustPriceModal && <ConfirmAdjustPriceModal />}
    </>
  )
})
