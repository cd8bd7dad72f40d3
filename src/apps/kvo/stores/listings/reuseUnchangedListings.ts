import { comparer } from 'mobx'
import type { IssuesByListing, Listing, ListingId } from './Listing'
import type { Listings } from './Listings'

type Issues = Promise<IssuesByListing | undefined>

/** Issues that were reloaded for an unchanged listing. */
interface Reread {
  id: ListingId
  before: Issues
  now: Issues
}

/** The latest request that is to replace these issues. */
const newest = new WeakMap<Issues, Issues>()

/** Day on which each listing was loaded. Cards only work out texts like "yesterday" when they render. */
const days = new WeakMap<Listing, string>()

const withoutIssues = (listing: Listing) => ({ ...listing, listingIssues: undefined })

/**
 * Returns the existing objects for unchanged listings, so that their cards don't re-render before the next day. New
 * issues arrive later, and replace the old ones if they differ.
 */
export function reuseUnchangedListings(store: Listings, listings: readonly Listing[]): Listing[] {
  const reread: Reread[] = []
  const today = new Date().toDateString()
  const records = listings.map(listing => {
    days.set(listing, today)
    const held = store.getListingById(listing.id)
    const [before, now] = [held?.listingIssues, listing.listingIssues]
    if (
      !held ||
      days.get(held) !== today ||
      !before !== !now ||
      !comparer.structural(withoutIssues(held), withoutIssues(listing))
    )
      return listing
    if (before && now && before !== now) reread.push({ id: listing.id, before, now })
    return held
  })
  if (reread.length > 0) void renewIssues(store, reread)
  return records
}

async function renewIssues(store: Listings, reread: readonly Reread[]) {
  for (const { before, now } of reread) newest.set(before, now)
  const isOther = await Promise.all(
    reread.map(async ({ before, now }) => {
      const issues = await now
      return issues !== undefined && !comparer.structural(await before, issues)
    })
  )
  const renewed = reread.flatMap(({ id, before, now }, index) => {
    const held = store.getListingById(id)
    const isWanted = isOther[index] && held?.listingIssues === before && newest.get(before) === now
    return isWanted ? { ...held, listingIssues: now } : []
  })
  for (const listing of renewed) days.set(listing, new Date().toDateString())
  if (renewed.length > 0) store.put(renewed)
}
