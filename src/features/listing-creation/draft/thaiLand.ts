/** Square metres per unit of land, largest first. */
export const squareMetres: Readonly<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4, sqm: 1 }

/**
 * Returns the unit in which to show a land size stored in square metres, because Thai agents can't choose one: the
 * largest unit that gives a whole number, or else the smallest.
 */
export const shownLandUnit = (size: number) => ['rai', 'ngaan'].find(unit => size % squareMetres[unit]! === 0) ?? 'sqw'
