/** Returns how many digits fit into a text of this length, including thousands separators. */
export const digitsWithin = (length: number): number => length - Math.floor(length / 4)
