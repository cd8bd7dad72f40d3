import { Animated } from 'react-native'
import { Circle } from 'react-native-svg'

/** A circle that accepts animated values, but not with the native driver. */
export const AnimatedCircle = Animated.createAnimatedComponent(Circle)
