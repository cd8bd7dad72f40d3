import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'

/** Scrolls to the sections of a long form. */
export function useSections<Section extends string>(initialSection?: Section) {
  const ref = useRef<ScrollView>(null)
  const offsets = useRef<Partial<Record<Section, number>>>({})
  const isScrollPending = useRef(true)

  const scrollToSection = (section: Section) =>
    ref.current?.scrollTo({ y: offsets.current[section] ?? 0, animated: true })

  return {
    scrolling: { ref },
    scrollToSection,
    measure:
      (section: Section) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        offsets.current[section] = layout.y
        // Only scroll once, so that the form doesn't jump while the agent scrolls.
        if (section !== initialSection || !isScrollPending.current) return
        isScrollPending.current = false
        scrollToSection(section)
      }
  }
}
