import type { ComponentProps, ReactElement } from 'react'
import type { Pressable } from 'react-native-gesture-handler'

export interface Touch {
  /** Position of the touch relative to the item. */
  x: number
  y: number
  /** Position of the touch relative to the screen. */
  absoluteX: number
  absoluteY: number
}

/** Passed to buttons inside the item, which only react once this gesture has failed. */
export type DragGesture = ComponentProps<typeof Pressable>['requireExternalGestureToFail']

export interface HoldToDragProps {
  isEnabled: boolean
  /** How long a press takes to start a drag, in ms. */
  holdMs?: number
  onHold: (touch: Touch) => void
  onMove: (touch: Touch) => void
  /** Also called after presses that were too short for a drag. */
  onRelease: () => void
  /** A single animated view. */
  children: (gesture: DragGesture) => ReactElement
}
