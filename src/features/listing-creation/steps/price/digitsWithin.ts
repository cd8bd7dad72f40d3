/** Returns how many digits fit into this number of characters, including thousands separators. */
export const digitsWithin = (length: number): number => length - Math.floor(length / 4)
