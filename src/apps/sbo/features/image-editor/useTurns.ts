import { useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

interface Size {
  width: number
  height: number
}

/** By how much a picture that fills its frame grows or shrinks when it lies on its side. */
export function scaleAcross(frame?: Size, picture?: Size): number {
  if (!frame || !picture) return 1
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height)
  return Math.min(frame.width / picture.height, frame.height / picture.width) / fit
}

/** Turns a picture clockwise by quarters, also past a whole circle. `across` is its scale on its side. */
export function useTurns(across: number) {
  const [rotation, setRotation] = useState(0)
  const [[angle, scale]] = useState(() => [new Animated.Value(0), new Animated.Value(1)] as const)

  const turn = () => {
    const next = rotation + 90
    setRotation(next)
    const motion = { duration: 300, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' }
    Animated.parallel([
      Animated.timing(angle, { ...motion, toValue: next }),
      Animated.timing(scale, { ...motion, toValue: next % 180 === 0 ? 1 : across })
    ]).start()
  }
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
  return { rotation, turn, transform: [{ rotate }, { scale }] }
}
