/** Sorts strings by the number that they start with. Strings without a number come last. */
export function sortStrings(texts: readonly string[]): string[] {
  return [...texts].sort((a, b) => {
    const [first, second] = [a, b].map(text => Number.parseInt(text, 10)) as [number, number]
    if (Number.isNaN(first) && Number.isNaN(second)) return a.localeCompare(b)
    if (Number.isNaN(first)) return 1
    return Number.isNaN(second) ? -1 : first - second
  })
}
