import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { DotFillingProps } from './DotFillingProps'
import { DOT_FILLING_DURATION, HIDDEN_FILLING } from './useDotPaginationAnimation'

/** Fills the current dot during autoplay. The page turns when the dot is full. */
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
  // Animate only the position here: phones can't mix native and JavaScript animations in one view.
  return <Animated.View style={[style, { transform: [{ translateX }] }]} />
}
