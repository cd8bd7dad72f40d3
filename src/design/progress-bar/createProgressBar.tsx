import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import { memo, useMemo, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { clampPercentage, usePercentageWidth } from './usePercentageWidth'

export interface ProgressBarProps extends Omit<ViewProps, 'style'> {
  /** From 0 to 100. */
  percentage?: number
}

const rail = themedStyle(
  ({ color, borderRadius }: Vimble): ViewStyle => ({
    overflow: 'hidden',
    minHeight: 4,
    backgroundColor: color('fill/neutral/primary'),
    borderRadius: borderRadius('full')
  })
)

/** Creates a bar that fills from the left. Its style can't be changed. */
export const createProgressBar = ({ useVimble }: Foundation) =>
  memo(function ProgressBar({ percentage = 0, children, onLayout, ...rest }: ProgressBarProps) {
    const vimble = useVimble()
    const [width, setWidth] = useState(0)
    const fillWidth = usePercentageWidth(width, percentage)
    const gradient = useMemo(
      () => (
        <LinearGradient
          colors={vimble.gradient('double/greenBlue') as unknown as LinearGradientProps['colors']}
          start={start}
          end={end}
          style={styles.gradient}
        />
      ),
      [vimble]
    )
    const filled = useAnimatedStyle(() => ({ transform: [{ scaleX: width > 0 ? fillWidth.value / width : 0 }] }))

    const measure = (event: LayoutChangeEvent) => {
      onLayout?.(event)
      setWidth(event.nativeEvent.layout.width)
    }
    return (
      <View
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(clampPercentage(percentage))}
        {...rest}
        style={rail(vimble)}
        onLayout={measure}
      >
        <Animated.View style={[styles.fill, filled]}>{gradient}</Animated.View>
        {children}
      </View>
    )
  })

const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }

const styles = StyleSheet.create({
  // The fill is as wide as the bar, and then scaled down, so that the gradient stretches with it.
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden', transformOrigin: 'left' },
  // Wider than the bar, so that even a full bar doesn't show the gradient's last colour.
  gradient: { width: '190.62%', height: '100%' }
})
