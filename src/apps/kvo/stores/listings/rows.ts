import type { Advertisement, Listing, ListingId, Row } from './Listing'

/** Always replace a list as a whole. Never change it in place. */
export type Listings = readonly Listing[]

/**
 * Index of each listing by ID, for each list. A new list takes over the map of the old one, because rebuilding the map
 * costs more than adding a page.
 */
const indexesByList = new WeakMap<Listings, Map<string, number>>()

function indexesOf(rows: Listings): Map<string, number> {
  const indexes = indexesByList.get(rows) ?? new Map(rows.map(({ id }, index) => [String(id), index]))
  indexesByList.set(rows, indexes)
  return indexes
}

export const findRow = (rows: Listings, id: ListingId): Listing | undefined => {
  const index = indexesOf(rows).get(String(id))
  return index === undefined ? undefined : rows[index]
}

/** Returns a new list. Newer versions of existing listings keep their positions, and other listings go to the end. */
export function withRows(rows: Listings, more: Listings): Listings {
  const indexes = indexesOf(rows)
  const next = rows.slice()
  for (const listing of more) {
    const id = String(listing.id)
    const index = indexes.get(id) ?? next.length
    indexes.set(id, index)
    next[index] = listing
  }
  indexesByList.delete(rows)
  indexesByList.set(next, indexes)
  return next
}

/**
 * Returns the new rows, but keeps existing listings in their old order. Other listings come first if they were above an
 * existing one, and last if they were below all of them.
 */
export function keepRowOrder(rows: Listings, next: Listings): Listings {
  const found = indexesOf(next)
  const existing = rows.flatMap(({ id }) => next[found.get(String(id)) ?? -1] ?? [])
  const end = next.findLastIndex(({ id }) => findRow(rows, id)) + 1
  return [...next.slice(0, end).filter(({ id }) => !findRow(rows, id)), ...existing, ...next.slice(end)]
}

/** Returns the old list if the new one has the same rows. */
export const sameRows = (rows: Listings, next: Listings): Listings =>
  next.length === rows.length && next.every((row, index) => row === rows[index]) ? rows : next

export function withoutRows(rows: Listings, ids: readonly ListingId[]): Listings {
  const removed = new Set(ids.map(String))
  return rows.filter(({ id }) => !removed.has(String(id)))
}

const advertisement: Advertisement = { id: 3, isAdvertising: true }

/** Puts the ad in third place, once there are two listings. */
export const withAdvertisement = (rows: Listings): readonly Row[] =>
  rows.length < 2 ? rows : [...rows.slice(0, 2), advertisement, ...rows.slice(2)]
