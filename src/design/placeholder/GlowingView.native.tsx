import { useEffect, useState } from 'react'
import { Animated, type ViewProps } from 'react-native'

export interface GlowingViewProps extends ViewProps {
  isGlowing: boolean
}

const PULSE = 2000

/** Fades down and up without end. An opacity in its style wins. */
export function GlowingView({ isGlowing, style, ...rest }: GlowingViewProps) {
  const [glow] = useState(() => new Animated.Value(0.5))

  useEffect(() => {
    if (!isGlowing) return
    const fadeTo = (toValue: number) =>
      Animated.timing(glow, { toValue, duration: PULSE / 2, useNativeDriver: true, isInteraction: false })
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.2), fadeTo(0.5)]))
    pulse.start()
    return () => pulse.stop()
  }, [glow, isGlowing])

  return <Animated.View {...rest} style={[isGlowing && { opacity: glow }, style]} />
}
