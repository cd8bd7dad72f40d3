import { useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Returns props for a scroll view. They keep its lower edge visible when a footer appears below. */
export function useKeepLowerEdgeVisible() {
  const view = useRef<ScrollView>(null)
  const offset = useRef(0)
  const height = useRef(0)
  return {
    ref: view,
    scrollEventThrottle: 100,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const shrunkBy = height.current - layout.height
      height.current = layout.height
      if (shrunkBy > 0) view.current?.scrollTo({ y: offset.current + shrunkBy, animated: true })
    }
  }
}
