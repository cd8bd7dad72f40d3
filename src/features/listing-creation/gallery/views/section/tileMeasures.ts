/** Between tiles, and between their rows. */
export const GAP = 8

export const tileHeight = (showColumns = false) => (showColumns ? 200 : 246)
