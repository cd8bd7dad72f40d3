import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { locationApiClientId } from './LocationApiModule'
import type { LocationGroupFilter } from './LocationGroupFilter'

export interface LocationLevel {
  results?: { id: string; name: string }[]
  pageInfo: { limit: number; totalCount: number; nextPageCursor?: string }
}

export interface LocationLevelOptions {
  parentId?: string
  /** "all" returns the places under every parent. */
  parentLevelCodes?: string
  group?: LocationGroupFilter
}

@transient(locationApiClientId)
export class LocationApi {
  constructor(private client: HttpClient) {}

  /** The places of a level: "300" states, "500" districts, "600" cities, "700" townships. */
  getLocationLevels(levelCode: string, options: LocationLevelOptions = {}): Promise<LocationLevel> {
    const { parentId, parentLevelCodes, group } = options
    return this.client.get(path`v1/public/geo/locations/level/${levelCode}`, {
      query: { limit: '500', parentId, parentLevelCodes, group: group || undefined }
    })
  }
}
