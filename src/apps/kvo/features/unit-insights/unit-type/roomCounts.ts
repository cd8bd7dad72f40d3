/** Parses the first selected unit type, which is a text such as "All 2-Beds", "2 Bed 1 Bath" or "3". */
function countsIn([first = '']: readonly string[]): [bedrooms?: string, bathrooms?: string] {
  const [, rooms, baths] = /^(\d+)(?: Bed(?: (\d+) Bath)?)?$/i.exec(first) ?? []
  return [rooms ?? /All\s(\d+)-Beds?/i.exec(first)?.[1], baths]
}

/** Returns the selected number of bedrooms: "0" for a studio, or if the selection contains no number. */
export const getBedroomCountFromSelection = (selection: readonly string[] = []): string => countsIn(selection)[0] ?? '0'
export const getBathroomCountFromSelection = (selection: readonly string[] = []): string =>
  countsIn(selection)[1] ?? '0'
export const isStudio = (selection: readonly string[] = []): boolean => countsIn(selection)[0] === '0'
