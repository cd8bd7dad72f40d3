import { createContext, type ReactNode, use } from 'react'
import { Animated } from 'react-native'
import { webProps } from '../foundation/webProps'
import { HoldToDrag } from './HoldToDrag'
import type { HoldToDragProps } from './HoldToDragProps'

export const handleContext = createContext<Omit<HoldToDragProps, 'children'> | undefined>(undefined)

/**
 * How long a press on a handle takes to start a drag, in ms. Shorter than for other items, because a handle is only
 * there for dragging.
 */
const HOLD_MS = 200

/** The part by which a `Draggable` with `hasHandle` is dragged. */
export function DragHandle({ children }: { children: ReactNode }) {
  const gestures = use(handleContext)
  if (!gestures) throw new Error('DragHandle must be used within a Draggable with `hasHandle`.')
  return (
    <HoldToDrag {...gestures} holdMs={HOLD_MS}>
      {() => <Animated.View style={webProps({ userSelect: 'none' })}>{children}</Animated.View>}
    </HoldToDrag>
  )
}
