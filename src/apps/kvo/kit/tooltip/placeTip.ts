import type { ViewStyle } from 'react-native'
import type { EdgeInsets } from 'react-native-safe-area-context'
import {
  type ArrowSide,
  getArrowPlacement,
  getTooltipPlacement,
  MAX_BOX_WIDTH,
  type Measure,
  type PlacementInput,
  POINTER_HEIGHT,
  POINTER_OFFSET
} from './placement'

interface Tip extends PlacementInput {
  insets: EdgeInsets
  window: Pick<Measure, 'width' | 'height'>
}

export interface PlacedTooltip {
  arrowDirection: ArrowSide
  box: { top: number; left: number; width: number }
  /** Position of the arrow in the box. */
  pointer: ViewStyle
}

export const POINTER_SIZE = 16
/** Minimum distance of the box from the window's edges, and of the arrow from the box's corners. */
const EDGE = 8
const CORNER = 12

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max))

/** Keeps a tooltip inside the window and its arrow attached to it, even if `getTooltipPlacement` doesn't. */
export function placeTip({ window, ...placement }: Tip): PlacedTooltip {
  const { insets, layoutMeasure: anchor, tooltipLayoutMeasure } = placement
  const highest = insets.top + EDGE
  const lowest = window.height - insets.bottom - EDGE - (tooltipLayoutMeasure?.height ?? 0)

  /** Right edge of a tooltip that is to the left of its anchor. */
  const end = getArrowPlacement({ ...placement, arrowDirection: 'right' }).left + POINTER_SIZE - POINTER_HEIGHT
  const hasRoom = (arrowDirection: ArrowSide) => {
    const { top } = getTooltipPlacement({ ...placement, arrowDirection })
    return top >= highest && top <= lowest && (arrowDirection !== 'right' || end > MAX_BOX_WIDTH / 2)
  }
  const sideWithMoreRoom = anchor.y + anchor.height / 2 < window.height / 2 ? 'up' : 'down'
  const arrowDirection =
    placement.arrowDirection && hasRoom(placement.arrowDirection) ? placement.arrowDirection : sideWithMoreRoom

  const position = getTooltipPlacement({ ...placement, arrowDirection })
  const top = clamp(position.top, highest, Math.max(highest, lowest))
  if (arrowDirection === 'right') {
    const width = Math.min(MAX_BOX_WIDTH, end - EDGE)
    return {
      arrowDirection,
      box: { top, left: end - width, width },
      pointer: { top: 2 * POINTER_HEIGHT, right: -POINTER_HEIGHT }
    }
  }
  const width = Math.min(MAX_BOX_WIDTH, window.width - 2 * EDGE)
  const middle = anchor.x + anchor.width / 2 - POINTER_SIZE / 2
  // Keep the tooltip near its anchor: on a wide screen, the default position can be far away.
  const leftAtAnchor = clamp(position.left, middle + POINTER_SIZE - width, middle)
  const left = clamp(leftAtAnchor, EDGE, window.width - EDGE - width)
  return {
    arrowDirection,
    box: { top, left, width },
    pointer: {
      left: clamp(middle - left, CORNER, width - CORNER - POINTER_SIZE),
      ...(arrowDirection === 'up' ? { top: POINTER_OFFSET } : { bottom: -POINTER_OFFSET })
    }
  }
}
