import type { ScrollView, View } from 'react-native'

/** The library's types leave it out. */
interface Scrolling {
  getInnerViewRef: () => View | null
}

/** Brings a section of the column to the top of the screen, with some room above. */
export function scrollToSection(column: ScrollView | null, section: View | null, room = 0): void {
  const content = (column as (ScrollView & Scrolling) | null)?.getInnerViewRef()
  if (!content) return
  section?.measureLayout(content, (_x, y) => column?.scrollTo({ y: y - room, animated: true }))
}
