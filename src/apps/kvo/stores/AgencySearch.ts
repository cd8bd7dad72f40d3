import { makeAutoObservable } from 'mobx'
import { autocompleteKelvaroUrl } from '../base/addresses/serviceUrls'
import { Marketplaces } from '../base/constants/brands'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { discardResponses, runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'

interface FoundAgency {
  objectId: string
  displayText?: { en?: string }
  meta?: { licenseId?: string }
}

interface Agency {
  licenceNo?: string
  agencyName: string
  agencyId: string
  /** Text in the search field when the agency was found. */
  searchText: string
}

interface FetchInfo {
  isLoading: boolean
  error: string | null
}

const initialFetchInfo: FetchInfo = { isLoading: false, error: null }

/** Suggests agencies while an agent types a name. */
export class AgencySearch {
  autoCompleteSearchText = ''
  agencyAutoCompleteData: readonly Agency[] = []
  isAgencyAutoCompleteNoResults = false
  autoCompleteFetchInfo = initialFetchInfo

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false }, { autoBind: true, deep: false })
  }

  async fetchAgencyAutoComplete({ limit = 20 }: { limit?: number } = {}): Promise<void> {
    const query = this.autoCompleteSearchText
    await runRequest({
      target: [this, 'agencyAutoCompleteData'],
      send: () =>
        NetworkService.get<FoundAgency[]>(
          '/search',
          { data: { marketplace: `${Marketplaces.Kvo}${COUNTRY}`, objectType: 'agency', query, limit } },
          null,
          autocompleteKelvaroUrl(),
          'v2'
        ),
      write: response => {
        const found = Array.isArray(response) ? response : []
        this.agencyAutoCompleteData = found.map(({ objectId, displayText, meta }) => ({
          licenceNo: meta?.licenseId,
          agencyName: displayText?.en ?? '',
          agencyId: objectId,
          searchText: this.autoCompleteSearchText
        }))
        this.isAgencyAutoCompleteNoResults = found.length === 0
        this.autoCompleteFetchInfo = initialFetchInfo
      },
      writeFailure: error => this.errorHandling(error),
      loading: isLoading => isLoading && this.startLoading()
    })
  }

  startLoading() {
    this.isAgencyAutoCompleteNoResults = false
    this.autoCompleteFetchInfo = { isLoading: true, error: null }
  }

  errorHandling(error: unknown) {
    const { message } = error as Partial<Error>
    this.autoCompleteFetchInfo = { isLoading: false, error: message || 'Unknown error occurred' }
    this.isAgencyAutoCompleteNoResults = true
  }

  clear() {
    this.clearSearch()
    this.isAgencyAutoCompleteNoResults = false
    this.autoCompleteFetchInfo = initialFetchInfo
  }

  /** Clears the search, and ignores pending responses. */
  clearSearch() {
    discardResponses(this)
    this.autoCompleteFetchInfo = { ...this.autoCompleteFetchInfo, isLoading: false }
    this.agencyAutoCompleteData = []
    this.autoCompleteSearchText = ''
  }
}
