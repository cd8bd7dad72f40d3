/** What a watchlist covers: one place, or several districts. */
export interface WatchedArea {
  location?: { objectId: string; objectType: string; displayText: string }
  /** District codes. Missing if `location` is set. */
  districts?: readonly string[]
}

export interface Watchlist extends WatchedArea {
  id: string
  name: string
  unread: number
}

export const keyOf = ({ location, districts }: WatchedArea): string =>
  [location?.objectType, location?.objectId, ...[...(districts ?? [])].sort()].join()

export const isSameArea = (one: WatchedArea, other: WatchedArea): boolean => keyOf(one) === keyOf(other)
