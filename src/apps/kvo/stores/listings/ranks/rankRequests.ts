import { path } from '@core/network/path'
import { runInAction } from 'mobx'
import { bffUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { ask } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import type { ListingId } from '../Listing'
import type { Rank } from '../ListingState'
import type { Listings } from '../Listings'

/** The service takes no more at once. */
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

/** Several may load ranks at once; the display waits for the last. */
export function startListingRankLoading(this: Listings) {
  this.rankRequests += 1
  this.listingRankingFetchInfo.isLoading = true
}

export function endListingRankLoading(this: Listings) {
  this.rankRequests = Math.max(0, this.rankRequests - 1)
  this.listingRankingFetchInfo.isLoading = this.rankRequests > 0
}

/** For cards that show the rank alone. */
export async function fetchListingRank(this: Listings, listingId: ListingId): Promise<void> {
  await ask({
    place: [this, 'listingRankingData', listingId],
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

/** The ranks of several pages come side by side: no request overtakes another. */
export async function fetchListingRankV2(this: Listings, listingIds: readonly ListingId[]): Promise<void> {
  const { auth } = this.stores
  const { turn } = auth
  this.startListingRankLoading()
  this.listingRankingDataV2Error = null
  for (let first = 0; first < listingIds.length && turn === auth.turn; first += batchSize) {
    await ask({
      send: () => getRanks(this, { listingIds: listingIds.slice(first, first + batchSize) }),
      write: answer => {
        const rank = { ...this.listingRankingDataV2.rank, ...answer.rank }
        this.listingRankingDataV2 = { rank, lastUpdated: Date.now() }
        this.listingRankingDataV2Error = false
      },
      writeFailure: () => {
        this.listingRankingDataV2Error = true
      }
    })
  }
  if (turn === auth.turn) this.endListingRankLoading()
}

/** Reads every rank again, after something was booked that may have moved them. */
export async function refreshAllListingRankV2(this: Listings): Promise<void> {
  const { auth } = this.stores
  const { turn } = auth
  await this.fetchListingRankV2(Object.keys(this.listingRankingDataV2.rank))
  if (turn !== auth.turn) return
  runInAction(() => {
    this.listingRankActionRefresh = false
  })
}

/** Where the listing would stand after a repost, or with an ad product. */
export async function fetchRankPrediction(
  this: Listings,
  listingId: ListingId,
  listingActivity: string
): Promise<void> {
  await ask({
    place: [this, 'rankPrediction'],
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
