interface Move {
  active: number
  landing: number
  /** Whether each item can be moved. */
  enabled: boolean[]
  isForbidden: (index: number, place: number) => boolean
  /** Swaps the two items, and leaves the others in place. */
  isExchange?: boolean
}

/**
 * Returns an array that maps each item's old index to its new one, or undefined if the move isn't allowed. The items in
 * between shift by one position, skipping fixed items.
 */
export function getChangedIndexes({ active, landing, enabled, isForbidden, isExchange }: Move): number[] | undefined {
  const places = enabled.map((_, index) => index)
  if (isExchange) {
    if (!enabled[landing] || isForbidden(landing, active)) return
    places[active] = landing
    places[landing] = active
    return places
  }
  const step = Math.sign(landing - active)
  let free = active
  for (let index = active; index !== landing; ) {
    index += step
    if (!enabled[index] || isForbidden(index, free)) continue
    places[index] = free
    free = index
  }
  places[active] = free
  return free === landing ? places : undefined
}

/** Sorts items by the result of `getChangedIndexes`. */
export const rearrange = <Item>(items: readonly Item[], changedIndexes: readonly number[]): Item[] =>
  items.map((item, place) => items[changedIndexes.indexOf(place)] ?? item)
