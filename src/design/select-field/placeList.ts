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
      : { bottom: windowHeight - y + GAP, maxHeight: above }
  return { position: 'absolute', left: x, width, ...side }
}
