import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

/**
 * Returns a value that animates to 1 when shown, and back to 0 when hidden. Calls `onHidden` once the value is back at
 * 0.
 */
export function useSlideAnimation(isShown: boolean, onHidden?: () => void, duration = 300) {
  const [progress] = useState(() => new Animated.Value(0))
  const wasShown = useRef(false)
  const notifyHidden = useEffectEvent(() => onHidden?.())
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
      if (finished && !isShown) notifyHidden()
    })
    return () => slide.stop()
  }, [progress, duration, isShown])
  return progress
}
