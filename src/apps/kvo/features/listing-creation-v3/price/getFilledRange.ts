export interface Bar {
  width: number
  /** How far the marker may move from the centre, in points. */
  half: number
}

/** Space for the markers at each end of the bar. */
export const edge = 16

export const measureBar = (width: number): Bar => ({ width, half: Math.max(0, Math.round(width / 2) - edge) })

/** Offset of the price marker from the centre of the bar. Differences above 100% are shown as 100%. */
export const markerOffset = ({ half }: Bar, difference: number): number =>
  Math.max(-half, Math.min(half, (half * difference) / 100))

/**
 * Returns the margins beside the filled part of the bar, which runs from the reference price to the agent's price.
 * Without an estimate, the whole bar is filled.
 */
export function getFilledRange(bar: Bar, difference: number, hasEstimate: boolean): { left: number; right: number } {
  if (!hasEstimate) return { left: 0, right: 0 }
  const offset = markerOffset(bar, difference)
  return {
    left: difference > 0 ? bar.width / 2 : bar.half + offset + edge,
    right: difference < 0 ? bar.width / 2 : bar.half - offset + edge
  }
}
