import { useState } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'

/** Returns a steep diagonal gradient. From start to end, it goes down four times as far as it goes sideways. */
function gradientOf(colors: readonly string[], height: number): ViewStyle {
  const length = Math.hypot(height / 2, 2 * height)
  const stops = colors.map((color, index) => `${color} ${(index / (colors.length - 1)) * length}px`)
  const backgroundImage = `linear-gradient(165.96deg, ${stops.join(', ')})`
  return Platform.OS === 'web' ? ({ backgroundImage } as ViewStyle) : { experimental_backgroundImage: backgroundImage }
}

/** Fills its parent with a gradient, for Zephra Pro. */
export function RainbowBackground({ colors }: { colors: readonly string[] }) {
  const [height, setHeight] = useState(0)
  return (
    <View
      style={[styles.background, height > 0 && gradientOf(colors, height)]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    />
  )
}

const styles = StyleSheet.create({ background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
