import type { Ref, SVGProps } from 'react'
import { Animated } from 'react-native'

interface CircleProps extends SVGProps<SVGCircleElement> {
  ref?: Ref<SVGCircleElement>
  /** `Animated` passes this prop to every component, but browsers don't support it. */
  collapsable?: boolean
}

const Circle = ({ collapsable, style, ...rest }: CircleProps) => <circle {...rest} />

export const AnimatedCircle = Animated.createAnimatedComponent(Circle)
