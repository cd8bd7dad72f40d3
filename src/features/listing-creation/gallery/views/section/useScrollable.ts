import { useContext, useEffect, useLayoutEffect } from 'react'
import type { ScrollView, View } from 'react-native'
import { useAnimatedRef } from 'react-native-reanimated'
import { contentOf, topOf } from '../../../fields/scroll-to-error/listPlaces'
import { ScrollParent } from './ScrollParent'

/** Lets the list around a sortable grid scroll while a tile is dragged to its edge. */
export function useScrollable() {
  const list = useContext(ScrollParent)
  const scrollable = useAnimatedRef<ScrollView>()
  useLayoutEffect(() => {
    const view = list?.current?.getNativeScrollRef() as ScrollView | null | undefined
    if (view) scrollable(view)
  }, [list, scrollable])
  // The grid learns how far the list is scrolled only when it moves: so it moves by a point.
  useEffect(() => {
    async function tell() {
      const content = contentOf(list?.current)
      if (!content || !scrollable.current) return
      const [top, start] = await Promise.all([scrollable.current as unknown as View, content].map(topOf))
      const offset = top! - start! - 1
      if (offset >= 0) list?.current?.scrollToOffset({ offset, animated: false })
    }
    tell()
  }, [list, scrollable])
  return list && { scrollableRef: scrollable }
}
