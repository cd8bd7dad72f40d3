interface Move {
  active: number
  landing: number
  /** For each item, whether it may leave its place. */
  enabled: boolean[]
  isForbidden: (index: number, place: number) => boolean
  /** The two change places, and the others stay. */
  isExchange?: boolean
}

/**
 * The new place of each item, by its old one: those between the two places move up, past the ones that stay.
 * None, when the landing place cannot be emptied.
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

/** The items in the order that `getChangedIndexes` gives. */
export const rearrange = <Item>(items: readonly Item[], changedIndexes: readonly number[]): Item[] =>
  items.map((item, place) => items[changedIndexes.indexOf(place)] ?? item)
