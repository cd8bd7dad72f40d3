import type { ViewStyle } from 'react-native'
import type { Place } from './MeasurableLayoutInput'

const GAP = 4
const EDGE = 16
const ENOUGH = 240

/** A list stands below its field, or above it where only that side has room. */
export function placeList({ x, y, width, height }: Place, windowHeight: number): ViewStyle {
  const above = y - GAP - EDGE
  const below = windowHeight - y - height - GAP - EDGE
  const side =
    below >= Math.min(ENOUGH, above)
      ? { top: y + height + GAP, maxHeight: below }
      : // Held by its top as well: the foot of the list's window may lie below that of the screen.
        { top: EDGE, height: above, justifyContent: 'flex-end' as const }
  return { position: 'absolute', left: x, width, pointerEvents: 'box-none', ...side }
}
