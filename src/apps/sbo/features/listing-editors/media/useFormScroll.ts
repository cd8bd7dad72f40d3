import { useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useFieldScroll } from '../location/form/useFieldScroll'

export type FormPart = 'description' | 'photos' | 'video'

/** Scrolls the form. While a photo is dragged, the form only scrolls if the photo reaches the edge. */
export function useFormScroll() {
  const { scrolling, measure, scrollTo } = useFieldScroll<FormPart>()
  const offset = useRef(0)
  const [scrollEnabled, setScrollEnabled] = useState(true)

  const scrollBy = (distance: number) => {
    offset.current = Math.max(0, offset.current + distance)
    scrolling.ref.current?.scrollTo({ y: offset.current, animated: true })
  }
  return {
    scrolling: {
      ...scrolling,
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
    measure,
    scrollTo
  }
}

export type Dragging = ReturnType<typeof useFormScroll>['dragging']
