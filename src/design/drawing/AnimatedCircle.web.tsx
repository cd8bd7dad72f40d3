import type { Ref, SVGProps } from 'react'
import { Animated } from 'react-native'

interface CircleProps extends SVGProps<SVGCircleElement> {
  ref?: Ref<SVGCircleElement>
  /** Comes with every animated view. */
  collapsable?: boolean
}

const Circle = ({ collapsable, style, ...rest }: CircleProps) => <circle {...rest} />

export const AnimatedCircle = Animated.createAnimatedComponent(Circle)
