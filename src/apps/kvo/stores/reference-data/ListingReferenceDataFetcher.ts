import type { AppState } from '../AppState'
import { ReferenceDataFetcher } from './ReferenceDataFetcher'
import { ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY } from './storageKeys'

/** Loads the codes of listing fields, with their descriptions. */
export class ListingReferenceDataFetcher extends ReferenceDataFetcher {
  constructor(appStateStore: AppState) {
    super(appStateStore, {
      path: '/reference/listing',
      language: 'locale',
      dataKey: ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY,
      tagKey: 'listing_reference_etag_v2',
      log: 'Error while requesting listing reference data',
      logsOffline: true
    })
  }

  get listingReferenceDataResult() {
    return this.result
  }
}
