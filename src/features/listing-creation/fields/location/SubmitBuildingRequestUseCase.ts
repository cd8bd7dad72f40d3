import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { BuildingRequest } from '@service/dorvelle-api/DorvelleApi'
import { defer, map } from 'rxjs'
import { LocationRepository } from '../../draft/lookups/LocationRepository'

/** Reports a building that the search doesn't find, or for which it has wrong data. */
@transient(LocationRepository)
export class SubmitBuildingRequestUseCase extends ObservableUseCase<[BuildingRequest], unknown> {
  constructor(private locations: LocationRepository) {
    super()
  }

  execute(request: BuildingRequest) {
    return defer(() => this.locations.submitBuildingRequest(request)).pipe(map(response => success(response)))
  }

  onException() {}
}
