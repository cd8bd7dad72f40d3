export interface Box {
  x: number
  y: number
  width: number
  height: number
}

const maxHeight = 450
const margin = 16
/** Keeps the menu off the status bar and the header's buttons. */
const topMargin = 60

/** Where a menu stands: under what it belongs to, or above it if there is more room. */
export function placeMenu(from: Box, window: { width: number; height: number }) {
  const below = window.height - margin - (from.y + from.height)
  const above = from.y - topMargin
  const opensDown = below >= Math.min(maxHeight, above)
  const opensLeft = from.x + from.width / 2 > window.width / 2
  return {
    ...(opensDown ? { top: from.y + from.height } : { bottom: window.height - from.y }),
    ...(opensLeft
      ? { right: Math.max(margin, window.width - from.x - from.width) }
      : { left: Math.max(margin, from.x) }),
    maxWidth: window.width - 2 * margin,
    maxHeight: Math.max(0, Math.min(maxHeight, opensDown ? below : above)),
    transformOrigin: `${opensLeft ? 'right' : 'left'} ${opensDown ? 'top' : 'bottom'}`
  }
}
