export interface Bar {
  /** How far a marker may move from the centre. */
  half: number
  /** The prices at its ends. */
  lowest: number
  highest: number
}

/** Around the markers at both ends. */
export const edge = 16

export const halfOf = (width: number): number => Math.max(0, Math.round(width / 2) - edge)

/** How far a price stands from the centre. One that lies beyond an end stands there. */
export function markerOffset({ half, lowest, highest }: Bar, price: number): number {
  // With a single sale, a price is below or above it.
  if (highest <= lowest) return highest > 0 ? half * Math.sign(price - highest) : 0
  const share = (price - lowest) / (highest - lowest)
  return half * (2 * Math.max(0, Math.min(1, share)) - 1)
}

/** The stretch between two markers. */
export const placeBar = ({ half }: Bar, one: number, other: number): { left: number; right: number } => ({
  left: edge + half + Math.min(one, other),
  right: edge + half - Math.max(one, other)
})
