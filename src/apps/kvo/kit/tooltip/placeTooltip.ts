import type { ViewStyle } from 'react-native'
import type { Area, Box } from '../overlay/Overlay'

export interface TooltipPlace {
  box: ViewStyle
  pointer: ViewStyle
}

const maxWidth = 288
const margin = 16
const distance = 12
const pointerSize = 12

/** Places the tooltip on the side of its target with more room, and points at the target's middle. */
export function placeTooltip(area: Area, target: Box): TooltipPlace {
  const width = Math.min(maxWidth, area.width - 2 * margin)
  const middle = target.x + target.width / 2
  const left = Math.min(Math.max(margin, middle - width / 2), area.width - margin - width)
  const pointerLeft = Math.min(Math.max(margin, middle - left - pointerSize / 2), width - margin - pointerSize)
  const isBelow = target.y + target.height / 2 < area.height / 2
  return isBelow
    ? {
        box: { width, left, top: target.y + target.height + distance },
        pointer: { left: pointerLeft, top: -pointerSize / 2 }
      }
    : {
        box: { width, left, bottom: area.height - target.y + distance },
        pointer: { left: pointerLeft, bottom: -pointerSize / 2 }
      }
}
