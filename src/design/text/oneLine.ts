import { StyleSheet } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

/** For texts of one line: browsers would cut off the marks that Thai letters stack above it. */
export const { oneLine } = StyleSheet.create({
  // Clipped like this, a text in a row gives way to its neighbours only when it is told to.
  oneLine: { ...inBrowser({ overflowX: 'clip', overflowY: 'visible', minWidth: 0 }) }
})
