import type { ViewStyle } from 'react-native'
import type { Place } from '../foundation/measureInApp'

const GAP = 4
const EDGE = 16
const COMFORTABLE_HEIGHT = 240

/**
 * Places a list below its field, or above if only that side has room. The list stays inside the window even if the
 * field doesn't, as after turning the phone.
 */
export function placeList({ x, y, width, height }: Place, windowHeight: number): ViewStyle {
  const windowBottom = windowHeight - EDGE
  const top = Math.max(y + height + GAP, EDGE)
  const below = windowBottom - top
  const above = Math.min(y - GAP, windowBottom) - EDGE
  const side =
    below >= Math.min(COMFORTABLE_HEIGHT, above)
      ? { top, maxHeight: below }
      : // Set the top, too, because the list's window may end below the screen.
        { top: EDGE, height: above, justifyContent: 'flex-end' as const }
  return { position: 'absolute', left: x, width, pointerEvents: 'box-none', ...side }
}
