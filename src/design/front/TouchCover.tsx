import { StyleSheet, View } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

const take = () => true
// The field that has the focus keeps it.
const keepFocus = inBrowser({ onMouseDown: (event: Event) => event.preventDefault() })

/** Takes the touches of what lies below it in its place, and shows nothing. */
export const TouchCover = () => (
  <View
    testID="touch-cover"
    aria-hidden
    onStartShouldSetResponder={take}
    {...keepFocus}
    style={StyleSheet.absoluteFill}
  />
)
