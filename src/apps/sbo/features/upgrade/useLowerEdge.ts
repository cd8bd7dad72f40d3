import { useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Props for a list of tiers. Keeps its lower edge visible when the total appears below the list. */
export function useLowerEdge() {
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
      const lost = height.current - layout.height
      height.current = layout.height
      if (lost > 0) view.current?.scrollTo({ y: offset.current + lost, animated: true })
    }
  }
}
