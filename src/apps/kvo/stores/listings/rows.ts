import type { Advertisement, Listing, ListingId, Row } from './Listing'

/** A list is replaced as a whole, never changed in place. */
export type Listings = readonly Listing[]

/** Where each listing stands. The table goes over to the next list: making it anew would cost more than a new page. */
const places = new WeakMap<Listings, Map<string, number>>()

function placesIn(rows: Listings): Map<string, number> {
  const known = places.get(rows) ?? new Map(rows.map(({ id }, place) => [String(id), place]))
  places.set(rows, known)
  return known
}

export const findRow = (rows: Listings, id: ListingId): Listing | undefined => {
  const place = placesIn(rows).get(String(id))
  return place === undefined ? undefined : rows[place]
}

/** Listings that are there already are replaced where they stand, the others follow at the end. */
export function withRows(rows: Listings, more: Listings): Listings {
  const known = placesIn(rows)
  const next = rows.slice()
  for (const listing of more) {
    const id = String(listing.id)
    const place = known.get(id) ?? next.length
    known.set(id, place)
    next[place] = listing
  }
  places.delete(rows)
  places.set(next, known)
  return next
}

/**
 * The next rows, but those that are there already keep their order. New ones come first, and those that have moved up
 * from below come last.
 */
export function inPlaceOf(rows: Listings, next: Listings): Listings {
  const found = placesIn(next)
  const kept = rows.flatMap(({ id }) => next[found.get(String(id)) ?? -1] ?? [])
  const end = next.findLastIndex(({ id }) => findRow(rows, id)) + 1
  return [...next.slice(0, end).filter(({ id }) => !findRow(rows, id)), ...kept, ...next.slice(end)]
}

/** Gives the list that was there before if the next one has the same rows. */
export const sameRows = (rows: Listings, next: Listings): Listings =>
  next.length === rows.length && next.every((row, place) => row === rows[place]) ? rows : next

export function withoutRows(rows: Listings, ids: readonly ListingId[]): Listings {
  const gone = new Set(ids.map(String))
  return rows.filter(({ id }) => !gone.has(String(id)))
}

const advertisement: Advertisement = { id: 3, isAdvertising: true }

/** It stands third, once there are two listings. */
export const withAdvertisement = (rows: Listings): readonly Row[] =>
  rows.length < 2 ? rows : [...rows.slice(0, 2), advertisement, ...rows.slice(2)]
