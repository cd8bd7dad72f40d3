import { StyleSheet, View } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

const take = () => true
const prevent = (event: Event) => event.preventDefault()
// The field that has the focus keeps it, and no click follows on a touch once the cover has gone.
const inPages = inBrowser({ onMouseDown: prevent, onTouchEnd: prevent })

/** Takes the touches of what lies below it in its place, and shows nothing. */
export const TouchCover = () => (
  <View
    testID="touch-cover"
    aria-hidden
    onStartShouldSetResponder={take}
    {...inPages}
    style={StyleSheet.absoluteFill}
  />
)
