import { formatNumber } from '@core/numbers/formatNumber'
import { injectViewId } from '@platform/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Pressable } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { Colors } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import type { OverviewCards } from '../constants'

interface OverviewCardProps {
  /** No figure is shown until it is known. */
  cardDetails: { cardType: OverviewCards; title: string; count?: number }
  onPress?: () => void
}

/** A total of the chosen days. A press has the graph show it day by day. */
export const OverviewCard = observer(({ cardDetails: { cardType, title, count }, onPress }: OverviewCardProps) => {
  const { listingPerformanceInsightsService: service } = useStore()
  const look = useStyles(StyleType.ListingPerformanceInsights)
  const isSelected = service.data.selectedCard === cardType
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-busy={count === undefined}
      testID={`overview-card-${cardType}`}
      style={[
        look.overviewCardContainer,
        isSelected && { backgroundColor: Colors.neutralPrimary, borderColor: Colors.black }
      ]}
      onPress={() => {
        service.setSelectedCard(cardType)
        onPress?.()
      }}
    >
      <Text {...injectViewId(`overview-title-${cardType}`)} numberOfLines={1} style={look.overviewCardTitle}>
        {title}
      </Text>
      <Text {...injectViewId(`${cardType}-count`)} numberOfLines={1} style={look.overviewCardCount}>
        {count === undefined ? '–' : formatNumber(count)}
      </Text>
    </Pressable>
  )
})
