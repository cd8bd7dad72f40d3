import type { AppState } from '../AppState'
import { ReferenceDataFetcher } from './ReferenceDataFetcher'
import { ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY } from './storageKeys'

/** Loads the country's regions, with their districts and areas. */
export class GeoHierarchyReferenceDataFetcher extends ReferenceDataFetcher {
  constructor(appStateStore: AppState) {
    super(appStateStore, {
      path: '/reference/geo/hierarchy',
      language: 'language',
      dataKey: ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY,
      tagKey: 'geo_hierarchy_reference_etag_v2',
      log: 'Error while requesting reference data'
    })
  }

  get geoReferenceDataResult() {
    return this.result
  }
}
