import { when } from 'mobx'
import type { Listings } from '../../../stores/listings/Listings'

/** The list tells of its end once for the same rows, and a page may bring none: other listings have moved up. */
export async function goOn(listings: Listings) {
  const rows = listings.getDataSource()
  const isDue = () => listings.fetchInfo.hasMoreData && rows === listings.getDataSource()
  // After a failure, the agent says when to go on, or a silent reading has taken the notice of it away.
  const mustWait = () => listings.fetchInfo.loading || Boolean(listings.fetchInfo.error)
  while (isDue()) {
    if (mustWait()) await when(() => !isDue() || !mustWait())
    else await listings.fetchListing()
  }
}
