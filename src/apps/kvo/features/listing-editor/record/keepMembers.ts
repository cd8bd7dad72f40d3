import type { ListingRecord } from './ListingRecord'

/** Removes all other members from the record. */
export function keepMembers(listing: ListingRecord, names: readonly string[]): void {
  for (const name of Object.keys(listing)) if (!names.includes(name)) delete listing[name]
}
