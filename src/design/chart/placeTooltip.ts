import { TOOLTIP_CONFIG } from './constants'

const { OFFSET_X } = TOOLTIP_CONFIG
const MARGIN = 10

/**
 * Returns the tooltip's left edge: right of the point, or left of it if there is no room, but always inside the plot.
 */
export function placeTooltip(x: number, tooltipWidth: number, plotWidth: number) {
  const furthest = plotWidth - tooltipWidth - MARGIN
  const right = x + OFFSET_X
  return Math.max(MARGIN, Math.min(right > furthest ? x - tooltipWidth - OFFSET_X : right, furthest))
}
