import type { ScrollView, View } from 'react-native'

/** A method of `ScrollView` that React Native's types lack. */
interface ScrollViewInternals {
  getInnerViewRef: () => View | null
}

/** Scrolls a section to the top of the screen, with some space above it. */
export function scrollToSection(scrollView: ScrollView | null, section: View | null, margin = 0): void {
  const content = (scrollView as (ScrollView & ScrollViewInternals) | null)?.getInnerViewRef()
  if (!content) return
  section?.measureLayout(content, (_x, y) => scrollView?.scrollTo({ y: y - margin, animated: true }))
}
