import type { ViewStyle } from 'react-native'
import type { Area, Box } from '../overlay/Overlay'

const maxHeight = 450
const margin = 16
/** Keeps the menu off the status bar and the header's buttons. */
const topMargin = 60

/** Stands the menu under its target, or above it where there is more room; without a target, in the middle. */
export function placeMenu(area: Area, target?: Box): ViewStyle {
  const maxWidth = area.width - 2 * margin
  if (!target) return { top: area.height / 3, alignSelf: 'center', maxWidth, maxHeight }

  const lowerEdge = target.y + target.height
  const below = area.height - margin - lowerEdge
  const above = target.y - topMargin
  const opensDown = below >= Math.min(maxHeight, above)
  const opensLeft = target.x + target.width / 2 > area.width / 2
  return {
    ...(opensDown ? { top: lowerEdge } : { bottom: area.height - target.y }),
    ...(opensLeft
      ? { right: Math.max(margin, area.width - target.x - target.width) }
      : { left: Math.max(margin, target.x) }),
    maxWidth,
    maxHeight: Math.min(maxHeight, opensDown ? below : above),
    transformOrigin: `${opensLeft ? 'right' : 'left'} ${opensDown ? 'top' : 'bottom'}`
  }
}
