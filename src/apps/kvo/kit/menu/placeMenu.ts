import type { ViewStyle } from 'react-native'
import type { Area, Box } from '../overlay/Overlay'

const maxHeight = 450
const margin = 16
/** Minimum distance from the top, so that the menu doesn't cover the status bar and the header's buttons. */
const topMargin = 60

/**
 * Places the menu below its target or, if it doesn't fit there, above it. If both places are too small, the menu goes
 * beside the target. Without a target, the menu is centred.
 */
export function placeMenu(area: Area, target?: Box, height = maxHeight): ViewStyle {
  const maxWidth = area.width - 2 * margin
  if (!target) return { top: area.height / 3, alignSelf: 'center', maxWidth, maxHeight }

  const lowerEdge = target.y + target.height
  const below = area.height - margin - lowerEdge
  const above = target.y - topMargin
  const neededHeight = Math.min(maxHeight, height)
  const opensDown = below >= Math.min(neededHeight, above)
  const availableHeight = opensDown ? below : above
  const isNextToTarget = availableHeight < neededHeight
  const edge = isNextToTarget ? { bottom: margin } : opensDown ? { top: lowerEdge } : { bottom: area.height - target.y }
  const opensLeft = target.x + target.width / 2 > area.width / 2
  const offset = isNextToTarget ? target.width : 0
  const side = Math.max(margin, offset + (opensLeft ? area.width - target.x - target.width : target.x))
  return {
    ...edge,
    ...(opensLeft ? { right: side } : { left: side }),
    maxWidth: isNextToTarget ? area.width - side - margin : maxWidth,
    maxHeight: Math.min(maxHeight, isNextToTarget ? area.height - topMargin - margin : availableHeight),
    transformOrigin: `${opensLeft ? 'right' : 'left'} ${opensDown ? 'top' : 'bottom'}`
  }
}
