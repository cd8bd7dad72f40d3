import { useMemo, useRef } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import type { HoldToDragProps } from './HoldToDragProps'
import { HOLD_MS } from './holdMs'

export function HoldToDrag({ isEnabled, holdMs = HOLD_MS, children, ...handlers }: HoldToDragProps) {
  const latest = useRef(handlers)
  latest.current = handlers
  // Keep the gesture between renders, because a new one would end the touch.
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isEnabled)
        .activateAfterLongPress(holdMs)
        .runOnJS(true)
        .onStart(touch => latest.current.onHold(touch))
        .onUpdate(touch => latest.current.onMove(touch))
        .onFinalize(() => latest.current.onRelease()),
    [isEnabled, holdMs]
  )
  return <GestureDetector gesture={gesture}>{children(gesture)}</GestureDetector>
}
