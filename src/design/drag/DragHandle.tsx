import { createContext, type ReactNode, use } from 'react'
import { Animated } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'
import { HoldToDrag } from './HoldToDrag'
import type { HoldToDragProps } from './HoldToDragProps'

export const handleContext = createContext<Omit<HoldToDragProps, 'children'> | undefined>(undefined)

/** Nothing else can be meant by holding it. */
const HOLD_MS = 200

/** By which a `Draggable` that has one is dragged. */
export function DragHandle({ children }: { children: ReactNode }) {
  const gestures = use(handleContext)
  if (!gestures) throw new Error('A DragHandle stands in a Draggable that has one.')
  return (
    <HoldToDrag {...gestures} holdMs={HOLD_MS}>
      {() => <Animated.View style={inBrowser({ userSelect: 'none' })}>{children}</Animated.View>}
    </HoldToDrag>
  )
}
