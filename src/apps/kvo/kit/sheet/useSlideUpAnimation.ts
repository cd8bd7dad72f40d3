import { Animated, Easing, Platform } from 'react-native'
import { useValue } from '../../base/hooks/useValue'

/**
 * Returns a style that slides a view up by `distance`, and `onAppear`, which returns the animation. The caller has to
 * start it.
 */
export function useSlideUpAnimation(distance = 40) {
  const progress = useValue(new Animated.Value(0))
  return {
    onAppear() {
      progress.setValue(0)
      return Animated.timing(progress, {
        toValue: 1,
        duration: 300,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web'
      })
    },
    animationStyle: {
      opacity: progress,
      transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }]
    }
  }
}
