import { soon } from '@core/network/soon'
import { makeAutoObservable } from 'mobx'
import { listingBrasmereApi } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppStore } from '../../../stores/AppStore'
import type { ReferenceData, ValidationsData } from './ReferenceData'

/** The choices that a listing's fields have, and what the listing service checks of them. */
export class ReferenceAndValidationData {
  referenceData: ReferenceData = {}
  validationsData: ValidationsData = {}

  constructor(private readonly stores: Pick<AppStore, 'appState' | 'referenceData' | 'referenceDataUpdater'>) {
    makeAutoObservable<ReferenceAndValidationData, 'stores'>(this, { stores: false }, { autoBind: true, deep: false })
  }

  /** Tells whether the choices are there. What has been read before is not read again. */
  async load(): Promise<boolean> {
    const { referenceData, validationsData } = this
    const hasRules = Object.keys(validationsData).length > 0
    const hasChoices = Boolean(referenceData.districts?.length)
    if (hasChoices && hasRules) return true
    await ask({
      place: [this, 'referenceData'],
      send: () =>
        Promise.all([
          hasChoices ? referenceData : this.readChoices(),
          // Without them, a listing is checked less.
          hasRules ? validationsData : soon(this.readRules())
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

  /** They stand in the tables that the other editor keeps on the phone. */
  private async readChoices(): Promise<ReferenceData> {
    const { referenceData, referenceDataUpdater } = this.stores
    const { listingReferenceDataFetcher: lists, geoHierarchyReferenceDataFetcher: places } = referenceDataUpdater
    const update = lists.requestReferenceData()
    await Promise.all([soon(update), soon(places.requestReferenceData())])
    // An older table does as well.
    if (!lists.listingReferenceDataResult.referenceData) await update
    const table = lists.listingReferenceDataResult.referenceData
    if (!table) throw new Error('There are no choices for the fields of a listing')
    const districts = await referenceData.getDistricts().catch(() => [])
    return { ...JSON.parse(table), districts }
  }

  private readRules(): Promise<ValidationsData> {
    const { locale } = this.stores.appState
    const data = { region: COUNTRY, locale }
    return NetworkService.get('/listings/rules', { data }, null, listingBrasmereApi(locale))
  }
}
