import { Animated } from 'react-native'
import { Circle } from 'react-native-svg'

/** A circle whose numbers may be animated values, without the native driver. */
export const AnimatedCircle = Animated.createAnimatedComponent(Circle)
