import { useEffect, useRef } from 'react'
import { type GestureResponderEvent, View, type ViewProps } from 'react-native'

interface TouchableViewProps extends ViewProps {
  /** How long a touch must last to count as a long press, in ms. */
  delay?: number
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
}

/** Longest touch that counts as a press, in ms. Doesn't depend on `delay`, which is the time until a long press. */
const PRESS_TIME = 600

/** Captures all touches before its children do, and distinguishes presses from long presses. */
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
        // Persist the event, because the timeout below still needs it.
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
