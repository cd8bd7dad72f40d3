import { makeAutoObservable } from 'mobx'
import { listingBrasmereApi } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppState } from '../../../stores/AppState'
import type { ReferenceData, ValidationsData } from './ReferenceData'

/** The choices that a listing's fields have, and what the listing service checks of them. */
export class ReferenceAndValidationData {
  referenceData: ReferenceData = {}
  validationsData: ValidationsData = {}

  constructor(private readonly appState: AppState) {
    makeAutoObservable<ReferenceAndValidationData, 'appState'>(
      this,
      { appState: false },
      { autoBind: true, deep: false }
    )
  }

  /** Tells whether both are there. What has been read before is not read again. */
  async load(): Promise<boolean> {
    if (this.isLoaded) return true
    await ask({
      place: [this, 'referenceData'],
      send: () =>
        Promise.all([this.get<ReferenceData>('/reference/listing'), this.get<ValidationsData>('/listings/rules')]),
      write: ([referenceData, validationsData]) => {
        this.referenceData = referenceData
        this.validationsData = validationsData
      },
      log: 'Error while fetching the rules of listings'
    })
    return this.isLoaded
  }

  clear() {
    forget(this)
    this.referenceData = {}
    this.validationsData = {}
  }

  private get isLoaded(): boolean {
    return Object.keys(this.referenceData).length > 0
  }

  private get<T>(path: string): Promise<T> {
    const { locale } = this.appState
    return NetworkService.get<T>(path, { data: { region: COUNTRY, locale } }, null, listingBrasmereApi(locale))
  }
}
