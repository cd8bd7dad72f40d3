import { type RefObject, useCallback } from 'react'
import type { LayoutRectangle, ScrollView } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

/** Brings a place of the content to the middle of the strip, once the strip has a width. */
export const useScrollToCenter = (scrollView: RefObject<ScrollView | null>, containerWidth: SharedValue<number>) =>
  useCallback(
    ({ x, width }: Pick<LayoutRectangle, 'x' | 'width'>) => {
      const visible = containerWidth.value
      if (visible) scrollView.current?.scrollTo({ x: x + width / 2 - visible / 2, animated: true })
    },
    [scrollView, containerWidth]
  )
