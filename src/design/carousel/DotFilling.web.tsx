import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { DotFillingProps } from './DotFillingProps'
import { DOT_FILLING_DURATION, HIDDEN_FILLING } from './useDotPaginationAnimation'

/** Fills the current dot during autoplay. Uses a CSS animation, because JavaScript would have to update every frame. */
export function DotFilling({ onEnd, style }: DotFillingProps) {
  useEffect(() => {
    const timer = setTimeout(onEnd, DOT_FILLING_DURATION)
    return () => clearTimeout(timer)
  }, [onEnd])
  return <View style={[style, styles.filling]} />
}

const at = (translateX: number) => ({ transform: [{ translateX }] })

const styles = StyleSheet.create({
  filling: {
    animationKeyframes: [{ '0%': at(HIDDEN_FILLING), '100%': at(0) }],
    animationDuration: `${DOT_FILLING_DURATION}ms`,
    animationTimingFunction: 'linear'
  } as ViewStyle
})
