import { when } from 'mobx'
import type { Listings } from '../../../stores/listings/Listings'

/**
 * Loads pages until there are new rows. The list reports its end only once for the same rows, and a page may bring none
 * if listings have moved up.
 */
export async function goOn(listings: Listings) {
  const rows = listings.getDataSource()
  const isDue = () => listings.fetchInfo.hasMoreData && rows === listings.getDataSource()
  // After a failure, wait until the agent retries or a silent refresh succeeds.
  const mustWait = () => listings.fetchInfo.loading || Boolean(listings.fetchInfo.error)
  while (isDue()) {
    if (mustWait()) await when(() => !isDue() || !mustWait())
    else await listings.fetchListing()
  }
}
