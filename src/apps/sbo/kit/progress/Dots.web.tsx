import { StyleSheet, View, type ViewStyle } from 'react-native'
import { type DotsProps, dotStyle, glow, peaks, roundTime, row } from './dotStyles'

/** Three dots that light up one after the other. The CSS animation keeps running while the page is busy. */
export const Dots = ({ size, color }: DotsProps) => (
  <View style={row}>
    {peaks.map((peak, index) => (
      <View key={peak} style={[dotStyle(size, color), glows[index]]} />
    ))}
  </View>
)

const glows = peaks.map(peak => {
  const [start, first, second, end] = glow(peak).map(opacity => ({ opacity }))
  const { glowing } = StyleSheet.create({
    glowing: {
      animationKeyframes: [{ '0%': start, '33.3%': first, '66.7%': second, '100%': end }],
      animationDuration: `${roundTime}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite'
    } as ViewStyle
  })
  return glowing
})
