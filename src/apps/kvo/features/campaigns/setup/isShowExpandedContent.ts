import type { NativeScrollEvent } from 'react-native'

interface ScrollPosition extends Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'> {
  /** Tolerance: a page that is this close to its end counts as scrolled to the end. */
  paddingHeight: number
}

export const isShowExpandedContent = ({
  layoutMeasurement,
  contentOffset,
  contentSize,
  paddingHeight
}: ScrollPosition): boolean => layoutMeasurement.height + contentOffset.y >= contentSize.height - paddingHeight
