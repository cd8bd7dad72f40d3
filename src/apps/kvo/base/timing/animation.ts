import { Animated, Platform } from 'react-native'

/** In milliseconds, for bars that leave the screen while the agent scrolls. */
export const DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION = 200

/** Waits to be started, with what follows it. */
export const animation = (value: Animated.Value, toValue: number, duration: number): Animated.CompositeAnimation =>
  Animated.timing(value, { toValue, duration, useNativeDriver: Platform.OS !== 'web' })
