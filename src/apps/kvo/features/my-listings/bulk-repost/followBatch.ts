import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import { originOf } from '../../../stores/credits/originOf'
import { type BatchStatus, type BulkAction, repostKey } from '../../../stores/listings/BulkAction'
import { isSameId, type Listing } from '../../../stores/listings/Listing'

export interface Batch {
  listings: readonly Listing[]
  /** Expected cost of the batch and of each listing. */
  estimate: BulkAction['data']
}

export interface BatchResult {
  successListings: readonly Listing[]
  /** Failed listings by error code. */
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
 * Polls a batch that the service has accepted until the batch is complete or the agent signs out. Failed requests don't
 * end the polling, because the credits are already spent.
 */
export function followBatch(store: AppStore, batchId: string, batch: Batch, onEnd: (result: BatchResult) => void) {
  const { appState, auth, bulkAction, listings, netinfo } = store
  const { signInCount } = auth
  const origin = originOf('bulk', listings.isDisplayedListingFromNotification)

  const finish = (status: BatchStatus) => {
    const result = resultOf(batch, status)
    let hasEnded = false
    const end = () => {
      // Ignore repeated calls: this callback runs again if the agent retries after a lost connection.
      if (hasEnded) return
      hasEnded = true
      change(appState, { isLoading: false })
      netinfo.clear()
      onEnd(result)
    }
    // After "Select all", some listings may not be in the app yet. Don't reload these, because the length of the
    // response is limited.
    const loaded = result.successListings.filter(({ id }) => listings.getListingById(id))
    // Mark the listings as reposted, in case they can't be reloaded.
    listings.amend(
      loaded.map(({ id }) => id),
      { repostStatus: { now: false } }
    )
    if (loaded.length > 0) void listings.updateMultipleListings(loaded, end, end)
    else end()
  }

  const fetchBatchStatus = (id: string, delay: number, attempt: number) => {
    setTimeout(() => {
      if (signInCount !== auth.signInCount) return
      void bulkAction.batchRepostStatus({ batchId: id, origin }, status => {
        if (status?.status === 'COMPLETE') finish(status)
        else fetchBatchStatus(id, Math.exp(attempt) * second, attempt + 1)
      })
    }, delay)
  }
  fetchBatchStatus(batchId, 0, 0)
}
