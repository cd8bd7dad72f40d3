import { StyleSheet, View } from 'react-native'
import { webProps } from '../foundation/webProps'

const claimTouch = () => true
const prevent = (event: Event) => event.preventDefault()
// Keep the focus in the current field. Also prevent the click that browsers send after a touch: the cover may be gone
// by then, and the click would hit what is below.
const browserEvents = webProps({ onMouseDown: prevent, onTouchEnd: prevent })

/** An invisible cover that blocks touches on what lies below it. */
export const TouchCover = () => (
  <View
    testID="touch-cover"
    aria-hidden
    onStartShouldSetResponder={claimTouch}
    {...browserEvents}
    style={StyleSheet.absoluteFill}
  />
)
