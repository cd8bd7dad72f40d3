import { ListingStatusCodes } from '../../../base/constants/listings'
import { withLoader } from '../../../base/network/runRequest'
import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import { DEFAULT_FETCH_PARAMS } from '../../../stores/listings/ListingState'
import { IssueType } from '../../../stores/listings/ranks/ListingIssues'

const idsParameter = 'listing_id[]'

/** Shows only the listings that were reported as no longer available. */
export async function showReportedListings(store: AppStore, onFailure: () => void): Promise<void> {
  const { auth, listings, listingFeedback, listingIssues } = store
  const { signInCount } = auth
  const reported = await withLoader(() => listingFeedback.fetchReportedListings())
  if (signInCount !== auth.signInCount) return
  if (!reported) return onFailure()
  // If no reported listings are left, the number shown to the agent is outdated, so reload it.
  if (reported.length === 0) return listingIssues.fetchAndUpdateListingIssues()
  listings.handleDeepLinkingQuery({ [idsParameter]: reported.map(({ listingId }) => listingId) })
  // Don't clear this filter when the agent switches tabs, unlike a deep link's filter. It has its own button for that.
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

/** Marks the filter for reported listings as off if the list's request parameters no longer contain it. */
export function resetStaleReportedFilter({ listings, listingIssues }: AppStore): void {
  if (listingIssues.appliedFilterName && !(idsParameter in listings.fetchParams))
    listingIssues.resetListingIssuesFilter()
}
