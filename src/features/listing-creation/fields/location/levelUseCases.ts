import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { LocationLevel } from '@service/location/LocationApi'
import type { LocationGroupFilter } from '@service/location/LocationGroupFilter'
import { defer, map } from 'rxjs'
import { LocationRepository } from '../../draft/lookups/LocationRepository'

interface Params {
  parentId?: string
  /** Limits the places to those that the agent's subscription package covers. */
  locationGroupFilter?: LocationGroupFilter
}

function createLoadLevel(level: string) {
  @transient(LocationRepository)
  class LoadLevelUseCase extends ObservableUseCase<[Params], LocationLevel> {
    constructor(private locations: LocationRepository) {
      super()
    }

    execute({ parentId, locationGroupFilter }: Params) {
      return defer(() => this.locations.getLocationData(level, parentId, locationGroupFilter)).pipe(
        map(places => success(places))
      )
    }

    onException() {}
  }
  return LoadLevelUseCase
}

export const LoadStatesUseCase = createLoadLevel('300')
export const LoadDistrictsUseCase = createLoadLevel('500')
export const LoadCitiesUseCase = createLoadLevel('600')
export const LoadTownshipsUseCase = createLoadLevel('700')
