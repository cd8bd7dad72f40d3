import { useEffect, useRef } from 'react'
import { type GestureResponderEvent, View, type ViewProps } from 'react-native'

interface TouchableViewProps extends ViewProps {
  /** How long a touch takes to count as a long press, in ms. */
  delay?: number
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
}

/** Touches shorter than this count as a press, whatever `delay` is. In ms. */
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
        // Keep the event for the timeout below.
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
