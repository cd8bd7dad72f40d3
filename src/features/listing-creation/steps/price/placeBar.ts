export interface Bar {
  /** Maximum distance of a price marker from the centre of the bar, in points. */
  half: number
  /** Price at the left end of the bar. */
  lowest: number
  highest: number
}

/** Space beyond both ends of the bar, so that price markers fit there. */
export const edge = 16

export const halfOf = (width: number): number => Math.max(0, Math.round(width / 2) - edge)

/**
 * Returns the offset of a price's marker from the centre of the bar. Prices outside the range are shown at its ends.
 */
export function markerOffset({ half, lowest, highest }: Bar, price: number): number {
  // If the range is a single price, only show whether the agent's price is lower, equal or higher.
  if (highest <= lowest) return highest > 0 ? half * Math.sign(price - highest) : 0
  const share = (price - lowest) / (highest - lowest)
  return half * (2 * Math.max(0, Math.min(1, share)) - 1)
}

/** Returns the position of the part of the bar between two markers. */
export const placeBar = ({ half }: Bar, one: number, other: number): { left: number; right: number } => ({
  left: edge + half + Math.min(one, other),
  right: edge + half - Math.max(one, other)
})
