import { useEffect } from 'react'
import { Animated, Easing, Platform } from 'react-native'
import { useValue } from './useValue'

/** Returns an animated value that goes from 0 to 1 whenever something becomes visible. */
export function useFadeIn(isVisible: boolean, duration = 300) {
  const progress = useValue(new Animated.Value(0))
  useEffect(() => {
    if (!isVisible) return
    const fade = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web'
    })
    fade.start()
    return () => {
      fade.stop()
      progress.setValue(0)
    }
  }, [progress, duration, isVisible])
  return progress
}
