import { injectViewId } from '@platform/react/injectViewId'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { CardContentLoader } from '../../../kit/insights/CardContentLoader'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useStore } from '../../../stores/StoreProvider'
import { OverviewCards } from '../constants'
import { Coachmark } from '../tour/Coachmark'
import { useLpiEvent } from '../useLpiEvent'
import { LightBulb } from './LightBulb'

interface PriceInsightsProps {
  title?: string
  description?: string
  /** Called by the retry button. Without this callback, another component has to show failures. */
  onRetry?: () => void
}

/** Compares the listing's price with those of similar listings nearby. */
export const PriceInsights = observer(({ title, description, onRetry }: PriceInsightsProps) => {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  const sendLpiEvent = useLpiEvent()
  const { listingId, selectedCard } = service.data
  const { similarListingCount } = service.priceInsightsResponse
  const { isLoading, error } = service.listingPriceInsightsStatus

  // biome-ignore lint/correctness/useExhaustiveDependencies: one impression for each response
  useEffect(() => {
    if (listingId && similarListingCount > 0) sendLpiEvent('PriceInsightImpression', { listingId })
  }, [listingId, similarListingCount])

  if (selectedCard === OverviewCards.Leads) return null
  if (isLoading) return <CardContentLoader />
  if (error && onRetry) return <LoadFailure testID="lpi-price-failed" text="price_insights.failed" onRetry={onRetry} />
  if (!title) return null
  return (
    <Coachmark step={4} showInMiddle arrowDirection="down" onPressAction={service.coachmarks.complete}>
      <View style={styles.priceInsightsContainer}>
        <View style={styles.lightBulbIconContainer}>
          <Icon icon={LightBulb} width={24} height={24} color="icon/warning/primary" />
        </View>
        <View style={styles.priceInsightsTitleContainer}>
          <Text {...injectViewId('price-insights-title')} style={styles.priceInsightsTitleText}>
            {formatMessage({ id: 'price_insights' })}
          </Text>
          <Text style={styles.priceInsightsSubtitleText}>{title}</Text>
          <Text style={styles.priceInsightsInfoText}>{description}</Text>
        </View>
      </View>
    </Coachmark>
  )
})
