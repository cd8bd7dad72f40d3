import { comparer } from 'mobx'
import type { IssuesByListing, Listing, ListingId } from './Listing'
import type { Listings } from './Listings'

type Issues = Promise<IssuesByListing | undefined>

/** Issues that were reloaded for an unchanged listing. */
interface ReloadedIssues {
  id: ListingId
  before: Issues
  now: Issues
}

/** The latest request that is to replace these issues. */
const latestIssues = new WeakMap<Issues, Issues>()

/** Day on which each listing was loaded. Cards only work out texts like "yesterday" when they render. */
const loadedOn = new WeakMap<Listing, string>()

const withoutIssues = (listing: Listing) => ({ ...listing, listingIssues: undefined })

/**
 * Returns the existing objects for unchanged listings, so that their cards don't re-render before the next day. New
 * issues arrive later, and replace the old ones if they differ.
 */
export function reuseUnchangedListings(store: Listings, listings: readonly Listing[]): Listing[] {
  const reloaded: ReloadedIssues[] = []
  const today = new Date().toDateString()
  const records = listings.map(listing => {
    loadedOn.set(listing, today)
    const existing = store.getListingById(listing.id)
    const [before, now] = [existing?.listingIssues, listing.listingIssues]
    if (
      !existing ||
      loadedOn.get(existing) !== today ||
      !before !== !now ||
      !comparer.structural(withoutIssues(existing), withoutIssues(listing))
    )
      return listing
    if (before && now && before !== now) reloaded.push({ id: listing.id, before, now })
    return existing
  })
  if (reloaded.length > 0) void updateIssues(store, reloaded)
  return records
}

async function updateIssues(store: Listings, reloaded: readonly ReloadedIssues[]) {
  for (const { before, now } of reloaded) latestIssues.set(before, now)
  const haveChanged = await Promise.all(
    reloaded.map(async ({ before, now }) => {
      const issues = await now
      return issues !== undefined && !comparer.structural(await before, issues)
    })
  )
  const updated = reloaded.flatMap(({ id, before, now }, index) => {
    const existing = store.getListingById(id)
    const isCurrent = haveChanged[index] && existing?.listingIssues === before && latestIssues.get(before) === now
    return isCurrent ? { ...existing, listingIssues: now } : []
  })
  for (const listing of updated) loadedOn.set(listing, new Date().toDateString())
  if (updated.length > 0) store.put(updated)
}
