import { transient } from '@core/container/container'
import { type BuildingRequest, DorvelleApi } from '@service/dorvelle-api/DorvelleApi'
import { LocationApi, type LocationLevel } from '@service/location/LocationApi'
import type { LocationGroupFilter } from '@service/location/LocationGroupFilter'

const districts = '500'

@transient(LocationApi, DorvelleApi)
export class LocationRepository {
  constructor(
    private locations: LocationApi,
    private dorvelle: DorvelleApi
  ) {}

  /** Loads the places of a level: "300" states, "500" districts, "600" cities, "700" townships. */
  getLocationData(level: string, parentId?: string, group?: LocationGroupFilter): Promise<LocationLevel> {
    return this.locations.getLocationLevels(level, {
      parentId,
      group,
      ...(level === districts && !parentId && { parentLevelCodes: 'all' })
    })
  }

  /** Reports a building that the search doesn't find. */
  submitBuildingRequest(request: BuildingRequest): Promise<unknown> {
    return this.dorvelle.postBuildingRequest(request)
  }
}
