import { Animated, Easing, Platform } from 'react-native'
import { useValue } from '../../base/hooks/useValue'

/** Slides a view up into place from `distance` below. Start the animation that `onAppear` returns. */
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
