import { when } from 'mobx'
import type { Listings } from '../../../stores/listings/Listings'

/**
 * Loads pages until there are new rows, because the list doesn't call `onEndReached` again for the same rows. A page
 * contains no new rows if its listings have already been loaded with an earlier page.
 */
export async function loadMoreRows(listings: Listings) {
  const rows = listings.getDataSource()
  const isDue = () => listings.fetchInfo.hasMoreData && rows === listings.getDataSource()
  // After a failure, wait until the agent retries or a silent refresh succeeds.
  const mustWait = () => listings.fetchInfo.loading || Boolean(listings.fetchInfo.error)
  while (isDue()) {
    if (mustWait()) await when(() => !isDue() || !mustWait())
    else await listings.fetchListing()
  }
}
