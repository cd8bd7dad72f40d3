import type { ListingRecord } from './ListingRecord'

/** Takes all others out of the record. */
export function keepMembers(listing: ListingRecord, names: readonly string[]): void {
  for (const name of Object.keys(listing)) if (!names.includes(name)) delete listing[name]
}
