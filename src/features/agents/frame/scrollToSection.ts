import type { ScrollView, View } from 'react-native'

/** Missing in React Native's types. */
interface Scrolling {
  getInnerViewRef: () => View | null
}

/** Scrolls a section to the top of the screen, with some space above it. */
export function scrollToSection(column: ScrollView | null, section: View | null, room = 0): void {
  const content = (column as (ScrollView & Scrolling) | null)?.getInnerViewRef()
  if (!content) return
  section?.measureLayout(content, (_x, y) => column?.scrollTo({ y: y - room, animated: true }))
}
