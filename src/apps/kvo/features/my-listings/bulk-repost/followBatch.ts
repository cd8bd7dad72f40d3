import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import { originOf } from '../../../stores/credits/originOf'
import { type BatchStatus, type BulkAction, repostKey } from '../../../stores/listings/BulkAction'
import { isSameId, type Listing } from '../../../stores/listings/Listing'

export interface Batch {
  listings: readonly Listing[]
  /** What it was to cost. */
  estimate: BulkAction['data']
}

export interface BatchResult {
  successListings: readonly Listing[]
  /** By the code that tells why. */
  failedListings: Record<string, Listing[]>
  failedCount: number
  successCount: number
  creditsConsumed: number
}

const second = 1000

export function resultOf({ listings, estimate }: Batch, status: BatchStatus): BatchResult {
  const failedItems = status.failedCount ? (status.failedItems ?? []) : []
  const failedListings: BatchResult['failedListings'] = {}
  const successListings = listings.filter(listing => {
    const failure = failedItems.find(({ listingId }) => isSameId(listingId, listing.id))
    if (!failure) return true
    failedListings[failure.code] = [...(failedListings[failure.code] ?? []), listing]
    return false
  })
  const chargeOf = (id: number) =>
    estimate.listings.find(({ listingId }) => isSameId(listingId, id))?.charges[repostKey] ?? 0
  return {
    successListings,
    failedListings,
    failedCount: status.failedCount ?? 0,
    successCount: status.successCount ?? 0,
    creditsConsumed: failedItems.reduce((credits, { listingId }) => credits - chargeOf(listingId), estimate.adcredit)
  }
}

/**
 * Follows a batch that the service has accepted until it is done with it. The credits are spent: whatever cannot be
 * read on the way is asked for again, or left out. Nobody hears of a batch whose agent has signed out.
 */
export function followBatch(store: AppStore, batchId: string, batch: Batch, onEnd: (result: BatchResult) => void) {
  const { appState, auth, bulkAction, listings, netinfo } = store
  const { turn } = auth
  const origin = originOf('bulk', listings.isDisplayedListingFromNotification)

  const finish = (status: BatchStatus) => {
    const result = resultOf(batch, status)
    let isOver = false
    const end = () => {
      // After a lost connection the agent can have the listings read once more.
      if (isOver) return
      isOver = true
      change(appState, { isLoading: false })
      netinfo.clear()
      onEnd(result)
    }
    // "All" also stands for listings that the list has not loaded: those would take the places of the ones on show.
    const shown = result.successListings.filter(({ id }) => listings.getListingById(id))
    // They rest now, also when they cannot be read again.
    listings.amend(
      shown.map(({ id }) => id),
      { repostStatus: { now: false } }
    )
    if (shown.length > 0) void listings.updateMultipleListings(shown, end, end)
    else end()
  }

  const fetchBatchStatus = (id: string, delay: number, attempt: number) => {
    setTimeout(() => {
      if (turn !== auth.turn) return
      void bulkAction.batchRepostStatus({ batchId: id, origin }, status => {
        if (status?.status === 'COMPLETE') finish(status)
        else fetchBatchStatus(id, Math.exp(attempt) * second, attempt + 1)
      })
    }, delay)
  }
  fetchBatchStatus(batchId, 0, 0)
}
