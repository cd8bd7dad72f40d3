import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'

/** So long the service takes until a listing's new rank can be read. */
export const LISTING_RANK_TIMEOUT = 3000

/** Reads the ranks again some time after a repost or an ad product may have moved them. */
export function refreshRanksLater({ listings, features }: AppStore): void {
  if (features.data['lmv2-listing-rank-v2'] !== true) return
  change(listings, { listingRankActionRefresh: true })
  setTimeout(() => void listings.refreshAllListingRankV2(), LISTING_RANK_TIMEOUT)
}
