import { type RefObject, useCallback } from 'react'
import type { LayoutRectangle, ScrollView } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

/** Returns a function that scrolls a tab to the centre. It does nothing until the scroll view has a width. */
export const useScrollToCenter = (scrollView: RefObject<ScrollView | null>, containerWidth: SharedValue<number>) =>
  useCallback(
    ({ x, width }: Pick<LayoutRectangle, 'x' | 'width'>) => {
      const visible = containerWidth.value
      if (visible) scrollView.current?.scrollTo({ x: x + width / 2 - visible / 2, animated: true })
    },
    [scrollView, containerWidth]
  )
