/** How many digits fit into a text of this length, with a sign after every third. */
export const digitsWithin = (length: number): number => length - Math.floor(length / 4)
