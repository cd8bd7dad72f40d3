import { useEffect } from 'react'
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated'

// A share of nothing is not a number.
export const clampPercentage = (percentage: number) => Math.min(Math.max(percentage || 0, 0), 100)

/** A part of a width, in points, which follows every change. */
export function usePercentageWidth(width: number, percentage: number) {
  const target = (width * clampPercentage(percentage)) / 100
  const partWidth = useSharedValue(target)

  useEffect(() => {
    partWidth.value = withTiming(target, { duration: 200 })
    return () => cancelAnimation(partWidth)
  }, [partWidth, target])

  return partWidth
}
