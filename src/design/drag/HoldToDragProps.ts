import type { ComponentProps, ReactElement } from 'react'
import type { Pressable } from 'react-native-gesture-handler'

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
