import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet } from 'react-native'
import { useValue } from '../base/hooks/useValue'

interface VimbleProgressBarProps {
  /** Screen reader label of the bar. */
  label: string
  /** Progress, from 0 to 100. */
  percentage: number
}

const AnimatedSurface = Animated.createAnimatedComponent(Surface)

/** Thin progress bar that fills from the left. */
export function VimbleProgressBar({ label, percentage }: VimbleProgressBarProps) {
  const { spacing } = useVimble()
  const [width, setWidth] = useState(0)
  const offset = useValue(new Animated.Value(-1000))
  const target = (width * percentage) / 100 - width

  useEffect(() => {
    if (!width) return
    const move = Animated.timing(offset, { toValue: target, duration: 500, useNativeDriver: Platform.OS !== 'web' })
    move.start()
    return () => move.stop()
  }, [offset, width, target])

  return (
    <Surface
      role="progressbar"
      aria-label={label}
      accessible
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percentage)}
      backgroundColor="fill/inactive/primary"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ width: '100%', height: spacing('x1') }}
    >
      <AnimatedSurface
        backgroundColor="fill/success/primary"
        style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}
      />
    </Surface>
  )
}
