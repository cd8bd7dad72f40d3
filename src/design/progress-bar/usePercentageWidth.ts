import { useEffect } from 'react'
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated'

// Callers may pass NaN, the result of 0 / 0.
export const clampPercentage = (percentage: number) => Math.min(Math.max(percentage || 0, 0), 100)

/** Returns `percentage` of the width, in points, as a value that animates on every change. */
export function usePercentageWidth(width: number, percentage: number) {
  const target = (width * clampPercentage(percentage)) / 100
  const partWidth = useSharedValue(target)

  useEffect(() => {
    partWidth.value = withTiming(target, { duration: 200 })
    return () => cancelAnimation(partWidth)
  }, [partWidth, target])

  return partWidth
}
