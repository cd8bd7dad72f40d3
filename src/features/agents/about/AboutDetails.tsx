import type { RefObject } from 'react'
import type { ScrollView, View } from 'react-native'

export interface AboutDetailsProps {
  /** The section to which the count of transactions scrolls. */
  transactionDetailsRef: RefObject<View | null>
  scrollViewRef: RefObject<ScrollView | null>
}

export function AboutDetails(_: AboutDetailsProps) {
  return null
}
