import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

/** A value that goes to 1 when something is shown, and back to 0 when it is hidden; `onHidden` hears of that end. */
export function useSlide(isShown: boolean, onHidden?: () => void, duration = 300) {
  const [progress] = useState(() => new Animated.Value(0))
  const wasShown = useRef(false)
  const tellHidden = useEffectEvent(() => onHidden?.())
  useEffect(() => {
    if (!isShown && !wasShown.current) return
    wasShown.current = true
    const slide = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web'
    })
    slide.start(({ finished }) => {
      if (finished && !isShown) tellHidden()
    })
    return () => slide.stop()
  }, [progress, duration, isShown])
  return progress
}
