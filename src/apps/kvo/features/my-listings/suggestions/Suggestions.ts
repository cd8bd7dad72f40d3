import { makeAutoObservable, observable } from 'mobx'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppState } from '../../../stores/AppState'
import type { PerformanceRecord } from '../../../stores/ad-products/PerformanceAnalyticMapper'
import type { ListingId } from '../../../stores/listings/Listing'

/** What would help single listings, as the service for their figures sees it. */
export class Suggestions {
  private readonly records = observable.map<string, PerformanceRecord>({}, { deep: false })

  constructor(private readonly appState: AppState) {
    makeAutoObservable<this, 'appState' | 'records'>(this, { appState: false, records: false }, { autoBind: true })
  }

  of(listingId: ListingId): PerformanceRecord | undefined {
    return this.records.get(String(listingId))
  }

  async fetch(listingId: ListingId): Promise<void> {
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
  }
}
