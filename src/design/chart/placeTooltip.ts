import { TOOLTIP_CONFIG } from './constants'

const { OFFSET_X } = TOOLTIP_CONFIG
const MARGIN = 10

/** Right of the point, or left of it where there is no room, and inside the plot. */
export function placeTooltip(x: number, tooltipWidth: number, plotWidth: number) {
  const furthest = plotWidth - tooltipWidth - MARGIN
  const right = x + OFFSET_X
  return Math.max(MARGIN, Math.min(right > furthest ? x - tooltipWidth - OFFSET_X : right, furthest))
}
