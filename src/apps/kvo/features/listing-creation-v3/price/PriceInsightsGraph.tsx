import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IndicatorColors } from './Details'
import { graphStyles } from './GraphPlaceholder'
import { markerOffset, measureBar, placeBar } from './placeBar'
import { type GradientColors, Marker, MarkerLabel, RangeBar, TooltipDirection } from './RangeBar'

/** Which reference price stands in the middle. */
export const GraphType = { Median: 'MEDIAN', Estimated: 'ESTIMATED' } as const
type GraphType = (typeof GraphType)[keyof typeof GraphType]

const range: GradientColors = ['#0071EA', '#0071EA', '#00CC70', '#00CC70', '#FF5405', '#FF5405']
const below: GradientColors = ['#0071EA', '#009194']
const above: GradientColors = ['#FF0F0F', '#FF5405']

const markerSize = 16
const labelWidth = 68

interface PriceInsightsGraphProps {
  type: GraphType
  /** By how many percent the agent's price is above the reference price, or below it. */
  difference: number
}

/** Where the agent's price stands. Twice the reference price is at the end of the bar. */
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
          filled={placeBar(bar, difference, hasEstimate)}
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
