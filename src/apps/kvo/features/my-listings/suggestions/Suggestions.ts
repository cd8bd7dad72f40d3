import { makeAutoObservable, observable } from 'mobx'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import { RequestError } from '../../../base/network/RequestError'
import type { AppState } from '../../../stores/AppState'
import type { PerformanceRecord } from '../../../stores/ad-products/PerformanceAnalyticMapper'
import type { ListingId } from '../../../stores/listings/Listing'

/** What would help single listings, as the service for their figures sees it. */
export class Suggestions {
  private readonly records = observable.map<string, PerformanceRecord>({}, { deep: false })
  /** Listings of which the service knows nothing. */
  private readonly unknown = new Set<string>()

  constructor(private readonly appState: AppState) {
    makeAutoObservable<this, 'appState' | 'records' | 'unknown'>(
      this,
      { appState: false, records: false, unknown: false },
      { autoBind: true }
    )
  }

  of(listingId: ListingId): PerformanceRecord | undefined {
    return this.records.get(String(listingId))
  }

  /** Each open card asks: not again for what is unknown, nor for others once nothing is known of two. */
  async fetch(listingId: ListingId): Promise<void> {
    const isMissing = this.records.size === 0 && this.unknown.size > 1
    if (isMissing || this.unknown.has(String(listingId))) return
    await ask({
      place: [this, 'records', listingId],
      send: () =>
        NetworkService.get<PerformanceRecord>(
          '/listing-performance/suggestions',
          { data: { region: COUNTRY, listing_id: listingId } },
          null,
          agentInsightsUrl(this.appState.locale),
          'v1'
        ),
      write: record => this.records.set(String(listingId), record),
      writeFailure: error => {
        if (error instanceof RequestError && error.response?.status === 404) this.unknown.add(String(listingId))
      },
      log: 'Error while fetching listing suggestions'
    })
  }

  /** The agent has followed the suggestion. */
  drop(listingId: ListingId) {
    this.records.delete(String(listingId))
  }

  clear() {
    forget(this)
    this.records.clear()
    this.unknown.clear()
  }
}
