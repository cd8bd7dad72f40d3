import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useFieldScroll } from '../location/form/useFieldScroll'

/** Scrolls to the sections of a long form. */
export function useSections<Section extends string>(initialSection?: Section) {
  const { scrolling, measure, scrollTo } = useFieldScroll<Section>()
  const isScrollPending = useRef(true)

  return {
    scrolling,
    scrollToSection: scrollTo,
    measure: (section: Section) => (event: LayoutChangeEvent) => {
      measure(section)(event)
      // Only scroll once, so that the form doesn't jump while the agent scrolls.
      if (section !== initialSection || !isScrollPending.current) return
      isScrollPending.current = false
      scrollTo(section)
    }
  }
}
