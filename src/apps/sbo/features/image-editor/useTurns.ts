import { useState } from 'react'
import { Animated, Easing, Platform, useWindowDimensions } from 'react-native'

/** Turns a picture clockwise by quarters, also past a whole circle, and keeps it inside the window. */
export function useTurns() {
  const { width, height } = useWindowDimensions()
  const [rotation, setRotation] = useState(0)
  const [[angle, scale]] = useState(() => [new Animated.Value(0), new Animated.Value(1)] as const)

  const turn = () => {
    const next = rotation + 90
    setRotation(next)
    const motion = { duration: 300, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' }
    const isAcross = next % 180 !== 0
    Animated.parallel([
      Animated.timing(angle, { ...motion, toValue: next }),
      Animated.timing(scale, { ...motion, toValue: isAcross ? Math.min(width / height, 1) : 1 })
    ]).start()
  }
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
  return { rotation, turn, transform: [{ rotate }, { scale }] }
}
