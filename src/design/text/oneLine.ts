import { StyleSheet } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

/** For single-line texts. Otherwise, browsers cut off the marks above Thai letters. */
export const { oneLine } = StyleSheet.create({
  // Clipped texts need a `minWidth` to shrink next to others in a row.
  oneLine: { ...inBrowser({ overflowX: 'clip', overflowY: 'visible', minWidth: 0 }) }
})
