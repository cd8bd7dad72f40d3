import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { GlowingViewProps } from './GlowingViewProps'

/** View that pulses while `isGlowing` is true. The CSS animation runs smoothly even while the page is busy loading. */
export const PulsingView = ({ isGlowing, to = 0.2, style, ...rest }: GlowingViewProps) => {
  // A CSS animation would override the caller's opacity.
  const hasOpacity = StyleSheet.flatten(style)?.opacity !== undefined
  return <View {...rest} style={[isGlowing && !hasOpacity && glows[to], style]} />
}

const glow = (to: number) =>
  ({
    animationKeyframes: [{ '0%': { opacity: 0.5 }, '50%': { opacity: to }, '100%': { opacity: 0.5 } }],
    animationDuration: '2s',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite'
  }) as ViewStyle

const glows = StyleSheet.create({ 0.2: glow(0.2), 1: glow(1) })
