import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'

/** How long the service needs until a listing's new rank is available, in ms. */
export const LISTING_RANK_TIMEOUT = 3000

/** Reloads all ranks after a delay. Call this after a repost or after buying an ad product, which may change them. */
export function refreshRanksLater({ listings, features }: AppStore): void {
  if (features.data['lmv2-listing-rank-v2'] !== true) return
  change(listings, { listingRankActionRefresh: true })
  setTimeout(() => void listings.refreshAllListingRankV2(), LISTING_RANK_TIMEOUT)
}
