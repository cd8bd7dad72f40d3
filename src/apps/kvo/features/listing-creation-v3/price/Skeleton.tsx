import { SkeletonLoader, styles } from '@vimble/placeholder/SkeletonLoader'
import { type DimensionValue, View } from 'react-native'

interface SkeletonProps {
  width?: DimensionValue
  height?: DimensionValue
  animate?: boolean
}

/** Placeholder for a value. It pulses while the value is loading. */
export const Skeleton = ({ width = '100%', height, animate = true }: SkeletonProps) =>
  animate ? (
    <SkeletonLoader width={width} height={height ?? '100%'} />
  ) : (
    <View style={[styles.placeholder, { width, height: height ?? 22 }]} />
  )
