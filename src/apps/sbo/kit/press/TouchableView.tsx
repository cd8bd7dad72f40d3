import { useEffect, useRef } from 'react'
import { type GestureResponderEvent, View, type ViewProps } from 'react-native'

interface TouchableViewProps extends ViewProps {
  /** After so many milliseconds a touch counts as a long press. */
  delay?: number
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
}

/** A touch that ends within this time is a press, whatever `delay` is. */
const PRESS_TIME = 600

/** Takes every touch in it before its children do, and tells a press from a long press. */
export function TouchableView({ delay = PRESS_TIME, onPress, onLongPress, ...rest }: TouchableViewProps) {
  const start = useRef(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const cancel = () => {
    clearTimeout(timer.current)
    timer.current = undefined
  }
  useEffect(() => () => clearTimeout(timer.current), [])

  return (
    <View
      {...rest}
      onStartShouldSetResponderCapture={() => true}
      onResponderGrant={event => {
        start.current = Date.now()
        // The event may be used again once the touch has been handled.
        event.persist()
        timer.current ??= setTimeout(() => {
          timer.current = undefined
          onLongPress?.(event)
        }, delay)
      }}
      onResponderRelease={event => {
        if (Date.now() - start.current < PRESS_TIME) onPress?.(event)
        cancel()
      }}
      onResponderTerminate={cancel}
    />
  )
}
