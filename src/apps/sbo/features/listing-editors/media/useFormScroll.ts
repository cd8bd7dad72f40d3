import { useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

export type FormPart = 'description' | 'photos' | 'video'

/** Scrolls the form. While a photo is dragged, the form only scrolls if the photo reaches the edge. */
export function useFormScroll() {
  const view = useRef<ScrollView>(null)
  const offset = useRef(0)
  const parts = useRef<Partial<Record<FormPart, number>>>({})
  const [scrollEnabled, setScrollEnabled] = useState(true)

  const scrollBy = (distance: number) => {
    offset.current = Math.max(0, offset.current + distance)
    view.current?.scrollTo({ y: offset.current, animated: true })
  }
  return {
    scrolling: {
      ref: view,
      scrollEnabled,
      scrollEventThrottle: 200,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = nativeEvent.contentOffset.y
      }
    },
    dragging: {
      onDragStart: () => setScrollEnabled(false),
      onDragCancel: () => setScrollEnabled(true),
      onDragEnd: () => setScrollEnabled(true),
      onDragHittingTop: (distance: number) => scrollBy(-distance),
      onDragHittingBottom: scrollBy
    },
    measure:
      (part: FormPart) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        parts.current[part] = nativeEvent.layout.y
      },
    scrollTo: (part: FormPart) => view.current?.scrollTo({ y: parts.current[part] ?? 0, animated: true })
  }
}

export type Dragging = ReturnType<typeof useFormScroll>['dragging']
