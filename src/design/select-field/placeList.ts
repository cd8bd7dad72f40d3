import type { ViewStyle } from 'react-native'
import type { Place } from '../foundation/measureInApp'

const GAP = 4
const EDGE = 16
const ENOUGH = 240

/**
 * A list stands below its field, or above it where only that side has room. It keeps within the window
 * when the field does not: a phone that is turned may leave it outside.
 */
export function placeList({ x, y, width, height }: Place, windowHeight: number): ViewStyle {
  const foot = windowHeight - EDGE
  const top = Math.max(y + height + GAP, EDGE)
  const below = foot - top
  const above = Math.min(y - GAP, foot) - EDGE
  const side =
    below >= Math.min(ENOUGH, above)
      ? { top, maxHeight: below }
      : // Held by its top as well: the foot of the list's window may lie below that of the screen.
        { top: EDGE, height: above, justifyContent: 'flex-end' as const }
  return { position: 'absolute', left: x, width, pointerEvents: 'box-none', ...side }
}
