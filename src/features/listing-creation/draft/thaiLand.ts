/** Square metres in each unit of land, the largest first. */
export const squareMetres: Readonly<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4, sqm: 1 }

/** The unit to show a size in that was kept in square metres: the largest that holds it in whole numbers. */
export const shownLandUnit = (size: number): string | undefined =>
  Object.entries(squareMetres).find(([, each]) => size % each === 0)?.[0]
