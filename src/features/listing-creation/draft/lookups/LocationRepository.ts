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

  /** Loads the states (level "300"), districts ("500"), cities ("600") or townships ("700"). */
  getLocationData(level: string, parentId?: string, group?: LocationGroupFilter): Promise<LocationLevel> {
    return this.locations.getLocationLevels(level, {
      parentId,
      group,
      ...(level === districts && !parentId && { parentLevelCodes: 'all' })
    })
  }

  /** Reports a building that is missing from the search. */
  submitBuildingRequest(request: BuildingRequest): Promise<unknown> {
    return this.dorvelle.postBuildingRequest(request)
  }
}
