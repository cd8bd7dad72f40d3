export interface Bar {
  width: number
  /** How far the marker may move from the centre. */
  half: number
}

/** Space for the markers at each end of the bar. */
export const edge = 16

export const measureBar = (width: number): Bar => ({ width, half: Math.max(0, Math.round(width / 2) - edge) })

/** Distance of the agent's price from the centre, limited to a difference of 100%. */
export const markerOffset = ({ half }: Bar, difference: number): number =>
  Math.max(-half, Math.min(half, (half * difference) / 100))

/** The filled part of the bar: from the reference price to the agent's, or all of it without an estimate. */
export function getFilledRange(bar: Bar, difference: number, hasEstimate: boolean): { left: number; right: number } {
  if (!hasEstimate) return { left: 0, right: 0 }
  const offset = markerOffset(bar, difference)
  return {
    left: difference > 0 ? bar.width / 2 : bar.half + offset + edge,
    right: difference < 0 ? bar.width / 2 : bar.half - offset + edge
  }
}
