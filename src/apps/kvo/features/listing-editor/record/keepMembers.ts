import type { ListingRecord } from './ListingRecord'

/** Removes all properties from the record except those in `names`. */
export function keepMembers(listing: ListingRecord, names: readonly string[]): void {
  for (const name of Object.keys(listing)) if (!names.includes(name)) delete listing[name]
}
