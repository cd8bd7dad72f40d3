/** Square metres per unit of land, largest first. */
export const squareMetres: Readonly<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4, sqm: 1 }

/**
 * Returns the unit for a land size in square metres: rai or ngaan if that gives a whole number, or else square wah.
 * Thai agents can't choose the unit.
 */
export const shownLandUnit = (size: number) => ['rai', 'ngaan'].find(unit => size % squareMetres[unit]! === 0) ?? 'sqw'
