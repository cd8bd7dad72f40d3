import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { runRequest } from '../../../base/network/runRequest'
import { getIsRankLoading, RANK_COMPUTING_TIME } from '../../ad-products/getIsRankLoading'
import type { Listing, RankingData } from '../Listing'
import type { Listings } from '../Listings'
import { findRow } from '../rows'

const period = 10_000

/** Polls for the listing's rank until it has been computed. All listings share one timer. */
export async function fetchListRankData(this: Listings, { listing }: { listing: Pick<Listing, 'id'> }): Promise<void> {
  this.currentlyFetchingListingRanks[listing.id] = Date.now()
  this.listRankFetchInterval ??= setInterval(() => void poll(this), period)
}

async function poll(store: Listings): Promise<void> {
  const pending = store.currentlyFetchingListingRanks
  for (const [id, since] of Object.entries(pending)) {
    // Stop polling if a listing still has no rank after this time.
    if (Date.now() - since >= RANK_COMPUTING_TIME) delete pending[id]
  }
  const listingIds = Object.keys(pending).join()
  if (!listingIds) {
    clearInterval(store.listRankFetchInterval)
    store.listRankFetchInterval = undefined
    return
  }
  const agentId = store.stores.auth.data?.user.agentId
  await runRequest({
    send: () =>
      NetworkService.get<{ results?: RankingData[] }>(
        '/listing-performance/rank',
        { data: { region: COUNTRY, agentId, listingIds } },
        null,
        agentInsightsUrl(),
        'v1'
      ),
    write: ({ results = [] }) => {
      for (const rankingData of results) {
        const { listingId } = rankingData
        const listing = findRow(store.getDataSource(), listingId)
        const updated = listing && store.updateListing(listing, false, { rankingData })
        if (!updated || !getIsRankLoading(updated)) delete pending[listingId]
      }
    },
    log: 'Error while getting listing rank'
  })
}
