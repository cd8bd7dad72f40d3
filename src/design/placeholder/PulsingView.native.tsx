import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { GlowingViewProps } from './GlowingViewProps'

const PULSE = 2000

/** View that pulses while `isGlowing` is true, unless `style` sets an opacity. */
export function PulsingView({ isGlowing, to = 0.2, style, ...rest }: GlowingViewProps) {
  const [glow] = useState(() => new Animated.Value(0.5))

  useEffect(() => {
    if (!isGlowing) return
    const fadeTo = (toValue: number) =>
      Animated.timing(glow, { toValue, duration: PULSE / 2, useNativeDriver: true, isInteraction: false })
    const pulse = Animated.loop(Animated.sequence([fadeTo(to), fadeTo(0.5)]))
    pulse.start()
    return () => pulse.stop()
  }, [glow, isGlowing, to])

  return <Animated.View {...rest} style={[isGlowing && { opacity: glow }, style]} />
}
