import { comparer } from 'mobx'
import type { IssuesByListing, Listing, ListingId } from './Listing'
import type { Listings } from './Listings'

type Issues = Promise<IssuesByListing | undefined>

/** A listing's issues before and after a reload that changed nothing else in the listing. */
interface ReloadedIssues {
  id: ListingId
  before: Issues
  now: Issues
}

/** Maps the promise for a listing's old issues to the latest promise for its reloaded issues. */
const latestIssues = new WeakMap<Issues, Issues>()

/** Day on which each listing was loaded. Cards have to re-render on another day to update texts like "yesterday". */
const loadedOn = new WeakMap<Listing, string>()

const withoutIssues = (listing: Listing) => ({ ...listing, listingIssues: undefined })

/**
 * Returns the existing objects for unchanged listings, so that their cards don't re-render. Listings loaded on an
 * earlier day are always replaced. Issues that have changed are updated once they have loaded.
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
