import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IndicatorColors } from './Details'
import { Marker, MarkerLabel, RangeBar } from './RangeBar'

/** The empty graph, shown while there are no price insights. */
export function GraphPlaceholder({ text }: { text: string }) {
  const [width, setWidth] = useState(0)
  return (
    <View style={graphStyles.box}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <RangeBar />
        <Marker offset={width / 2} color={IndicatorColors.light} />
        <MarkerLabel label={text} offset={width / 2} isFaint />
      </View>
    </View>
  )
}

export const graphStyles = StyleSheet.create({ box: { height: 90, justifyContent: 'center' } })
