import { StyleSheet, View } from 'react-native'
import { webProps } from '../foundation/webProps'

const claimTouch = () => true
const prevent = (event: Event) => event.preventDefault()
// Keep the focus in the current field, and prevent the click after a touch, which would come once the cover is gone.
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
