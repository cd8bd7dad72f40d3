export interface Bar {
  /** Maximum distance of a marker from the centre. */
  half: number
  /** The prices at the ends of the bar. */
  lowest: number
  highest: number
}

/** Space for the markers at both ends. */
export const edge = 16

export const halfOf = (width: number): number => Math.max(0, Math.round(width / 2) - edge)

/** Returns the distance of a price from the centre. Prices beyond the range are at its ends. */
export function markerOffset({ half, lowest, highest }: Bar, price: number): number {
  // With a single sale, a price is either below, equal or above.
  if (highest <= lowest) return highest > 0 ? half * Math.sign(price - highest) : 0
  const share = (price - lowest) / (highest - lowest)
  return half * (2 * Math.max(0, Math.min(1, share)) - 1)
}

/** Returns the position of the section between two markers. */
export const placeBar = ({ half }: Bar, one: number, other: number): { left: number; right: number } => ({
  left: edge + half + Math.min(one, other),
  right: edge + half - Math.max(one, other)
})
