export interface AnchorLayout {
  x: number
  y: number
  width: number
  height: number
}

/** Direction of the bubble's arrow. With "up", the bubble is below its anchor. */
export type ArrowDirection = 'up' | 'down'

export const BUBBLE_WIDTH = 280
export const ARROW = { width: 20, height: 10 }
const margin = 16
const inset = 14
const gap = 10

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))

/** Keeps the bubble inside the window, where it can be pressed. */
export function placeBubble(
  { x, y, width, height }: AnchorLayout,
  direction: ArrowDirection,
  window: { width: number; height: number },
  bubbleHeight: number
) {
  const left = clamp(x + (width - BUBBLE_WIDTH) / 2, margin, window.width - BUBBLE_WIDTH - margin)
  const top = direction === 'up' ? y + height + gap : y - gap
  return {
    left,
    top: clamp(top, margin + ARROW.height, window.height - bubbleHeight - ARROW.height - margin),
    arrowLeft: clamp(x + width / 2 - left - ARROW.width / 2, inset, BUBBLE_WIDTH - inset - ARROW.width)
  }
}
