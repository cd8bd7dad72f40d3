import { formatNumber } from '@core/numbers/formatNumber'
import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Pressable } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { Colors } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import type { OverviewCards } from '../constants'

interface OverviewCardProps {
  /** `count` is undefined until it has loaded. */
  cardDetails: { cardType: OverviewCards; title: string; count?: number }
  onPress?: () => void
}

/** Total of a metric in the selected period. A press shows that metric in the chart. */
export const OverviewCard = observer(({ cardDetails: { cardType, title, count }, onPress }: OverviewCardProps) => {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const isSelected = service.data.selectedCard === cardType
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-busy={count === undefined}
      testID={`overview-card-${cardType}`}
      style={[
        styles.overviewCardContainer,
        isSelected && { backgroundColor: Colors.neutralPrimary, borderColor: Colors.black }
      ]}
      onPress={() => {
        service.setSelectedCard(cardType)
        onPress?.()
      }}
    >
      <Text {...injectViewId(`overview-title-${cardType}`)} numberOfLines={1} style={styles.overviewCardTitle}>
        {title}
      </Text>
      <Text {...injectViewId(`${cardType}-count`)} numberOfLines={1} style={styles.overviewCardCount}>
        {count === undefined ? '–' : formatNumber(count)}
      </Text>
    </Pressable>
  )
})
