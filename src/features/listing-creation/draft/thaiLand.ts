/** Square metres in each unit of land, the largest first. */
export const squareMetres: Readonly<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4, sqm: 1 }

/**
 * The unit to show a size in that was kept in square metres, which agents cannot choose: the largest that holds it in
 * whole numbers, or the smallest.
 */
export const shownLandUnit = (size: number) => ['rai', 'ngaan'].find(unit => size % squareMetres[unit]! === 0) ?? 'sqw'
