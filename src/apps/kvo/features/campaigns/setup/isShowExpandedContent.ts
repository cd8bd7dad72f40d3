import type { NativeScrollEvent } from 'react-native'

interface ScrollPosition extends Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'> {
  /** Distance from the end within which the end counts as reached. */
  paddingHeight: number
}

export const isShowExpandedContent = ({
  layoutMeasurement,
  contentOffset,
  contentSize,
  paddingHeight
}: ScrollPosition): boolean => layoutMeasurement.height + contentOffset.y >= contentSize.height - paddingHeight
