import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { GlowingViewProps } from './GlowingViewProps'

/** The browser fades by itself, also while the page is busy with what is loading. */
export const GlowingView = ({ isGlowing, to = 0.2, style, ...rest }: GlowingViewProps) => {
  // A browser's animation would win over the caller's opacity.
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
