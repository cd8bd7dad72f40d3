import { StyleSheet } from 'react-native'
import { webProps } from '../foundation/webProps'

/** Style for single-line texts. With the default style, browsers cut off the marks above Thai letters. */
export const { oneLine } = StyleSheet.create({
  // Clipped texts need a `minWidth` to shrink next to others in a row.
  oneLine: { ...webProps({ overflowX: 'clip', overflowY: 'visible', minWidth: 0 }) }
})
