import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IndicatorColors } from './Details'
import { graphStyles } from './GraphPlaceholder'
import { getFilledRange, markerOffset, measureBar } from './getFilledRange'
import { type GradientColors, Marker, MarkerLabel, RangeBar, TooltipDirection } from './RangeBar'

/** The reference price that the graph is centred on. */
export const GraphType = { Median: 'MEDIAN', Estimated: 'ESTIMATED' } as const
type GraphType = (typeof GraphType)[keyof typeof GraphType]

const range: GradientColors = ['#0071EA', '#0071EA', '#00CC70', '#00CC70', '#FF5405', '#FF5405']
const below: GradientColors = ['#0071EA', '#009194']
const above: GradientColors = ['#FF0F0F', '#FF5405']

const markerSize = 16
const labelWidth = 68

interface PriceInsightsGraphProps {
  type: GraphType
  /** How far the agent's price is from the reference price, in percent. Negative if it is lower. */
  difference: number
}

/** Shows the agent's price relative to the reference price. The bar ends at twice the reference price. */
export function PriceInsightsGraph({ type, difference }: PriceInsightsGraphProps) {
  const { formatMessage } = useLocalize()
  const [bar, setBar] = useState(measureBar(0))
  const hasEstimate = type === GraphType.Estimated
  const middle = (bar.width - markerSize) / 2
  const own = middle + markerOffset(bar, difference)
  return (
    <View style={graphStyles.box}>
      <View onLayout={({ nativeEvent }) => setBar(measureBar(nativeEvent.layout.width))}>
        <RangeBar
          colors={hasEstimate ? (difference > 0 ? above : below) : range}
          filled={getFilledRange(bar, difference, hasEstimate)}
        />
        <Marker offset={middle} color={IndicatorColors.light} />
        <Marker offset={own} color="#1C1F22" />
        <MarkerLabel
          label={formatMessage({ id: hasEstimate ? 'price_insights.estimate' : 'price_insights.median' })}
          offset={middle}
          direction={TooltipDirection.Bottom}
        />
        <MarkerLabel
          label={formatMessage({ id: 'price_insights.your_price' })}
          offset={own}
          direction={TooltipDirection.Top}
          isAtEnd={own + labelWidth > bar.width}
        />
      </View>
    </View>
  )
}
