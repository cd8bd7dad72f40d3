export interface Bar {
  /** Of the whole bar. */
  width: number
  /** How far the marker may move from the centre. */
  half: number
}

/** Around the markers at both ends. */
export const edge = 16

export const measureBar = (width: number): Bar => ({ width, half: Math.max(0, Math.round(width / 2) - edge) })

/** How far the price stands from the centre; twice the reference, or nothing, is as far as it goes. */
export const markerOffset = ({ half }: Bar, difference: number): number =>
  Math.max(-half, Math.min(half, (half * difference) / 100))

/** The stretch between the reference and the price. Without an estimate the bar is as wide as the prices go. */
export function placeBar(bar: Bar, difference: number, hasEstimate: boolean): { left: number; right: number } {
  if (!hasEstimate) return { left: 0, right: 0 }
  const offset = markerOffset(bar, difference)
  return {
    left: difference > 0 ? bar.width / 2 : bar.half + offset + edge,
    right: difference < 0 ? bar.width / 2 : bar.half - offset + edge
  }
}
