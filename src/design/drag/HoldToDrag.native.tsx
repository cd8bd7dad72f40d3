import { type ComponentProps, type ReactElement, useMemo, useRef } from 'react'
import { Gesture, GestureDetector, type Pressable } from 'react-native-gesture-handler'
import { HOLD_MS } from './holdMs'

export interface Touch {
  /** Within the item. */
  x: number
  y: number
  /** On the screen. */
  absoluteX: number
  absoluteY: number
}

/** For presses on what is dragged: they wait until it has failed. */
export type DragGesture = ComponentProps<typeof Pressable>['requireExternalGestureToFail']

export interface HoldToDragProps {
  isEnabled: boolean
  /** How long it is pressed until it is held. */
  holdMs?: number
  onHold: (touch: Touch) => void
  onMove: (touch: Touch) => void
  /** Also called after presses that were too short. */
  onRelease: () => void
  /** One animated view. */
  children: (gesture: DragGesture) => ReactElement
}

export function HoldToDrag({ isEnabled, holdMs = HOLD_MS, children, ...handlers }: HoldToDragProps) {
  const newest = useRef(handlers)
  newest.current = handlers
  // Stays the same while the owner redraws, or the touch would end.
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isEnabled)
        .activateAfterLongPress(holdMs)
        .runOnJS(true)
        .onStart(touch => newest.current.onHold(touch))
        .onUpdate(touch => newest.current.onMove(touch))
        .onFinalize(() => newest.current.onRelease()),
    [isEnabled, holdMs]
  )
  return <GestureDetector gesture={gesture}>{children(gesture)}</GestureDetector>
}
