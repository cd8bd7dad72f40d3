import { useEffect, useState } from 'react'
import { Animated, type DimensionValue, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface ShimmerProps {
  width?: DimensionValue
  height?: DimensionValue
  borderRadius?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Placeholder for content that is loading. */
export function Shimmer({ width = '100%', height = 16, borderRadius = 4, style, testID }: ShimmerProps) {
  const [offset] = useState(() => new Animated.Value(-350))
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(offset, { toValue: 350, duration: 1000, easing: Easing.linear, useNativeDriver: true })
    )
    loop.start()
    return () => loop.stop()
  }, [offset])
  return (
    <View testID={testID} style={[styles.box, { width, height, borderRadius }, style]}>
      <Animated.View style={[styles.band, { transform: [{ translateX: offset }] }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: '#E8E8E8' },
  band: { width: '100%', height: '100%', backgroundColor: 'rgba(255, 255, 255, 0.5)' }
})
