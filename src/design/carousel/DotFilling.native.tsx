import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { DotFillingProps } from './DotFillingProps'
import { DOT_FILLING_DURATION, HIDDEN_FILLING } from './useDotPaginationAnimation'

/** Fills the stretched dot. It is the clock of the pages: they turn when it is full. */
export function DotFilling({ onEnd, style }: DotFillingProps) {
  const [translateX] = useState(() => new Animated.Value(HIDDEN_FILLING))
  useEffect(() => {
    const run = Animated.timing(translateX, {
      toValue: 0,
      duration: DOT_FILLING_DURATION,
      easing: Easing.linear,
      useNativeDriver: true
    })
    run.start(({ finished }) => finished && onEnd())
    return () => run.stop()
  }, [translateX, onEnd])
  // Phones refuse a view of which their own driver animates one part and the script another.
  return <Animated.View style={[style, { transform: [{ translateX }] }]} />
}
