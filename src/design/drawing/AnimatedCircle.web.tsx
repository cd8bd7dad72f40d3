import type { Ref, SVGProps } from 'react'
import { Animated } from 'react-native'

interface CircleProps extends SVGProps<SVGCircleElement> {
  ref?: Ref<SVGCircleElement>
  /** Passed to every animated component, but unknown to browsers. */
  collapsable?: boolean
}

const Circle = ({ collapsable, style, ...rest }: CircleProps) => <circle {...rest} />

export const AnimatedCircle = Animated.createAnimatedComponent(Circle)
