import { Dimensions, type ScaledSize, type ViewStyle } from 'react-native'

export type Direction = 'top' | 'bottom' | 'left' | 'right'
type Alignment = 'start' | 'center' | 'end'

/** The side of the anchor on which the box is shown, and its alignment there. */
export type PopoverPlacement = Direction | `${Direction}-${Alignment}`

export interface LayoutMeasure {
  x: number
  y: number
  width: number
  height: number
}

interface PlacementInput {
  placement?: PopoverPlacement
  /** Position and size of the anchor in the window. */
  layoutMeasure: LayoutMeasure
  /** Size of the box. Undefined until it has been laid out. */
  popoverLayoutMeasure?: Pick<LayoutMeasure, 'width' | 'height'>
}

export const MAX_BOX_WIDTH = 288
export const MAX_TEXT_BOX_WIDTH = 224
export const POINTER_HEIGHT = 7
export const POINTER_WIDTH = 12

/** Minimum distance between the box and the window's edges. */
export const EDGE = 16
/** Offset of a box that is aligned to the "start" or "end", and minimum distance between its arrow and a corner. */
const INSET = 12
const POINTER_OFFSET = -9

const unmeasured = { width: MAX_BOX_WIDTH, height: 0 }

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))

const parse = (placement: PopoverPlacement = 'bottom-center') => {
  const [direction, alignment = 'center'] = placement.split('-')
  return { direction: direction as Direction, alignment: alignment as Alignment }
}

export function getPopoverPlacement({
  placement,
  layoutMeasure: { x, y, width, height },
  popoverLayoutMeasure: box = unmeasured,
  window = Dimensions.get('window')
}: PlacementInput & { window?: Pick<ScaledSize, 'width' | 'height'> }) {
  const { direction, alignment } = parse(placement)
  let top = 0
  let left = 0

  if (direction === 'top' || direction === 'bottom') {
    top = direction === 'top' ? y - box.height - POINTER_HEIGHT : y + height + POINTER_HEIGHT
    left = x + (width - box.width) / 2
    if (alignment === 'start') left = x + INSET
    if (alignment === 'end') left = x + width - box.width - INSET
  }
  if (direction === 'left' || direction === 'right') {
    left = direction === 'left' ? x - box.width - POINTER_HEIGHT : x + width + POINTER_HEIGHT
    top = y + (height - box.height) / 2
    if (alignment === 'start') top = y + height - box.height + INSET
    if (alignment === 'end') top = y - INSET
  }
  return {
    top: clamp(top, EDGE, window.height - box.height - EDGE),
    left: clamp(left, EDGE, window.width - box.width - EDGE),
    direction
  }
}

/** Points the arrow at the anchor, even if the box was moved to stay inside the window. */
export function getArrowPlacement({
  placement,
  layoutMeasure: { x, y, width, height },
  finalPopoverPlacement: { top, left },
  popoverLayoutMeasure: box = unmeasured
}: PlacementInput & { finalPopoverPlacement: { top: number; left: number } }): ViewStyle {
  const across = () => clamp(x + width / 2 - left - POINTER_WIDTH / 2, INSET, box.width - INSET - POINTER_WIDTH)
  const along = () => clamp(y + height / 2 - top - POINTER_HEIGHT / 2, INSET, box.height - INSET - POINTER_HEIGHT)

  switch (parse(placement).direction) {
    case 'top':
      return { bottom: POINTER_OFFSET, left: across() }
    case 'bottom':
      return { top: POINTER_OFFSET, left: across() }
    case 'left':
      return { right: POINTER_OFFSET, top: along() }
    case 'right':
      return { left: POINTER_OFFSET, top: along() }
    default:
      return {}
  }
}
