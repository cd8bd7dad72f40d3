import { path } from '@core/network/path'
import { runInAction } from 'mobx'
import { bffUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { runRequest } from '../../../base/network/runRequest'
import type { ListingId } from '../Listing'
import type { Rank } from '../ListingState'
import type { Listings } from '../Listings'

/** Maximum number of listings that the service accepts per request. */
const batchSize = 10

interface Ranks {
  rank?: Record<string, Rank>
}

const getRanks = (store: Listings, query: object) =>
  NetworkService.get<Ranks>(
    '/listings/rank',
    { data: { region: COUNTRY, ...query } },
    null,
    bffUrl(store.stores.appState.locale),
    'v2'
  )

/** Starts the loading state of the ranks. Call `endListingRankLoading` once for each call of this function. */
export function startListingRankLoading(this: Listings) {
  this.rankRequests += 1
  this.listingRankingFetchInfo.isLoading = true
}

export function endListingRankLoading(this: Listings) {
  this.rankRequests = Math.max(0, this.rankRequests - 1)
  this.listingRankingFetchInfo.isLoading = this.rankRequests > 0
}

/** Loads the rank of one listing, for cards that only show the rank. */
export async function fetchListingRank(this: Listings, listingId: ListingId): Promise<void> {
  await runRequest({
    target: [this, 'listingRankingData', listingId],
    send: () =>
      NetworkService.get<Rank>(
        `${path`/listings/${listingId}/rank`}?region=${COUNTRY}`,
        null,
        null,
        bffUrl(this.stores.appState.locale),
        'v1'
      ),
    write: rank => {
      this.listingRankingData = { ...this.listingRankingData, [listingId]: { ...rank, lastUpdated: Date.now() } }
    }
  })
}

/** Loads the ranks of these listings. Calls for several pages can run in parallel. */
export async function fetchListingRankV2(this: Listings, listingIds: readonly ListingId[]): Promise<void> {
  const { auth } = this.stores
  const { signInCount } = auth
  this.startListingRankLoading()
  this.listingRankingDataV2Error = null
  for (let first = 0; first < listingIds.length && signInCount === auth.signInCount; first += batchSize) {
    await runRequest({
      send: () => getRanks(this, { listingIds: listingIds.slice(first, first + batchSize) }),
      write: response => {
        const rank = { ...this.listingRankingDataV2.rank, ...response.rank }
        this.listingRankingDataV2 = { rank, lastUpdated: Date.now() }
        this.listingRankingDataV2Error = false
      },
      writeFailure: () => {
        this.listingRankingDataV2Error = true
      }
    })
  }
  if (signInCount === auth.signInCount) this.endListingRankLoading()
}

/** Reloads all ranks. Call this after a booking that may have changed them. */
export async function refreshAllListingRankV2(this: Listings): Promise<void> {
  const { auth } = this.stores
  const { signInCount } = auth
  await this.fetchListingRankV2(Object.keys(this.listingRankingDataV2.rank))
  if (signInCount !== auth.signInCount) return
  runInAction(() => {
    this.listingRankActionRefresh = false
  })
}

/** Loads the rank that the listing would have after a repost, or with an ad product. */
export async function fetchRankPrediction(
  this: Listings,
  listingId: ListingId,
  listingActivity: string
): Promise<void> {
  await runRequest({
    target: [this, 'rankPrediction'],
    send: () => getRanks(this, { listingIds: listingId, listingActivity }),
    write: ({ rank: ranks }) => {
      const found = ranks?.[listingId]
      if (found) this.rankPrediction = { rank: found.rank, total: found.total }
    },
    writeFailure: () => {
      this.rankPrediction = null
    }
  })
}
