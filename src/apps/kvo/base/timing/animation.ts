import { Animated, Platform } from 'react-native'

/** How long bars take to hide while the agent scrolls, in ms. */
export const DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION = 200

/** Creates an animation without starting it. */
export const animation = (value: Animated.Value, toValue: number, duration: number): Animated.CompositeAnimation =>
  Animated.timing(value, { toValue, duration, useNativeDriver: Platform.OS !== 'web' })
