import { ListingStatusCodes } from '../../../base/constants/listings'
import { covered } from '../../../base/network/ask'
import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import { DEFAULT_FETCH_PARAMS } from '../../../stores/listings/ListingState'
import { IssueType } from '../../../stores/listings/ranks/ListingIssues'

const ids = 'listing_id[]'

/** Narrows the list to the listings that were reported as no longer available. */
export async function showReportedListings(store: AppStore, onFailure: () => void): Promise<void> {
  const { auth, listings, listingFeedback, listingIssues } = store
  const { turn } = auth
  const reported = await covered(() => listingFeedback.fetchReportedListings())
  if (turn !== auth.turn) return
  if (!reported) return onFailure()
  // What the count told has been settled.
  if (reported.length === 0) return listingIssues.fetchAndUpdateListingIssues()
  listings.handleDeepLinkingQuery({ [ids]: reported.map(({ listingId }) => listingId) })
  // Their notice leads back to all.
  change(listings, { isNarrowedByLink: false })
  listingIssues.applyListingIssuesFilter(IssueType.Nla)
  await listings.fetchListing({ fetchNew: true })
}

export async function showAllListings({ listings, listingIssues }: AppStore): Promise<void> {
  listingIssues.resetListingIssuesFilter()
  change(listings, {
    fetchParams: { ...DEFAULT_FETCH_PARAMS, status_code: ListingStatusCodes.Active }
  })
  await listings.fetchListing({ fetchNew: true })
}

/** Whoever shows other listings has left the reported ones. */
export function forgetReportedListings({ listings, listingIssues }: AppStore): void {
  if (listingIssues.appliedFilterName && !(ids in listings.fetchParams)) listingIssues.resetListingIssuesFilter()
}
