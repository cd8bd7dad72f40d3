import { Platform } from '../theme/Platform'

/** Direction of the arrow: "up" if the box is below its anchor, "right" if the box is to the left of its anchor. */
export type ArrowSide = 'up' | 'down' | 'left' | 'right'

export interface Measure {
  x: number
  y: number
  width: number
  height: number
}

export interface PlacementInput {
  insets: { top: number }
  /** Position of the anchor in the window. */
  layoutMeasure: Measure
  arrowDirection?: ArrowSide
  /** Leaves a distance between the box and a large anchor, such as a chart. */
  customMeasurement?: boolean
  /** Points at the middle of the anchor instead of its edge. */
  showInMiddle?: boolean
  /** Height of the tooltip. Undefined until the tooltip has been laid out. */
  tooltipLayoutMeasure?: Pick<Measure, 'height'>
}

export interface Corner {
  top: number
  left: number
}

export const MAX_BOX_WIDTH = 288
export const POINTER_HEIGHT = 12
export const POINTER_OFFSET = 4

/**
 * Distances from the anchor's top to a tooltip with `customMeasurement`, below (`farBelow`) or above it (`farAbove`).
 */
const farBelow = 60 + MAX_BOX_WIDTH / 2
const farAbove = 32

export function getTooltipPlacement({
  insets,
  layoutMeasure: { x, y, width, height },
  arrowDirection,
  customMeasurement = false,
  showInMiddle = false,
  tooltipLayoutMeasure
}: PlacementInput): Corner {
  const { deviceWidth } = Platform
  const boxHeight = tooltipLayoutMeasure?.height ?? 0
  const left = (deviceWidth - MAX_BOX_WIDTH - 16) / 2

  switch (arrowDirection) {
    case 'up':
      if (customMeasurement) return { top: y + (showInMiddle ? height / 2 : farBelow) - POINTER_OFFSET, left }
      return {
        top: y + height - POINTER_OFFSET,
        left: x > deviceWidth / 2 ? deviceWidth - MAX_BOX_WIDTH - 24 : left
      }
    case 'down':
      if (customMeasurement) return { top: y - POINTER_OFFSET - boxHeight - farAbove, left }
      return { top: y + (showInMiddle ? height / 2 : 0) - POINTER_OFFSET - boxHeight, left }
    case 'right':
      return { top: insets.top + 16, left: deviceWidth - MAX_BOX_WIDTH - width - 32 + POINTER_OFFSET }
    default:
      return { top: 0, left: 0 }
  }
}

export function getArrowPlacement({
  insets,
  layoutMeasure: { x, y, width, height },
  arrowDirection,
  customMeasurement = false,
  showInMiddle = false
}: PlacementInput): Corner {
  const middle = x + width / 2

  switch (arrowDirection) {
    case 'up':
      if (customMeasurement) return { top: y + (showInMiddle ? height / 2 : farBelow), left: middle - POINTER_HEIGHT }
      return { top: y + height, left: middle - POINTER_HEIGHT }
    case 'down':
      if (customMeasurement) return { top: y + POINTER_HEIGHT - 4 - farAbove, left: middle }
      return { top: y + (showInMiddle ? height / 2 : 0) + POINTER_HEIGHT - 4, left: middle - POINTER_HEIGHT }
    case 'right':
      return { top: insets.top + 16 + 2 * POINTER_HEIGHT, left: x - 17 }
    default:
      return { top: 0, left: 0 }
  }
}
