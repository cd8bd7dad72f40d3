import { soon } from '@core/network/soon'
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

  /** Tells whether the choices are there. What has been read before is not read again. */
  async load(): Promise<boolean> {
    const { referenceData, validationsData, isLoaded } = this
    const hasRules = Object.keys(validationsData).length > 0
    if (isLoaded && hasRules) return true
    await ask({
      place: [this, 'referenceData'],
      send: () =>
        Promise.all([
          isLoaded ? referenceData : this.get<ReferenceData>('/reference/listing'),
          // Without them, a listing is checked less.
          hasRules ? validationsData : soon(this.get<ValidationsData>('/listings/rules'))
        ]),
      write: ([choices, rules = {}]) => {
        this.referenceData = choices
        this.validationsData = rules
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
