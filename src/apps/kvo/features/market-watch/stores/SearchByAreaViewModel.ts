import { MultiselectViewModelBase } from '../../../kit/list/MultiselectViewModelBase'
import type { AppState } from '../../../stores/AppState'
import type { ReferenceData } from '../../../stores/reference-data/ReferenceData'

/** The districts among which an agent chooses what to watch. */
export class SearchByAreaViewModel extends MultiselectViewModelBase<Pick<ReferenceData, 'getDistricts'>, AppState> {
  async load(): Promise<void> {
    this.setData((await this.referenceDataService?.getDistricts()) ?? [])
  }

  clear() {
    this.reset()
  }
}
