/** Where an agent watches: one place, or several districts. */
export interface WatchedArea {
  location?: { objectId: string; objectType: string; displayText: string }
  /** Their codes. */
  districts: readonly string[]
}

export interface Watchlist extends WatchedArea {
  id: string
  name: string
  unread: number
}

export function isSameArea(one: WatchedArea, other: WatchedArea): boolean {
  const keyOf = ({ location, districts }: WatchedArea) =>
    [location?.objectType, location?.objectId, ...[...districts].sort()].join()
  return keyOf(one) === keyOf(other)
}
