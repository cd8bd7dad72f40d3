import { bffUrl, kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NOOP } from '../base/constants/common'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import { getHeader } from './auth/clientHeaders'

export interface Agency {
  id: number | string
  name: string
  ceaLicenseNo?: string
}

/** The country's agencies, which are only loaded once. */
export class AgencyNetworkModule {
  agencies: readonly Agency[] = []
  /** Names that are already in the list. If several agencies have the same name, only the first is offered. */
  private readonly agencySet = new Set<string>()

  constructor(readonly appStateStore: AppState) {}

  async getchAgencyList(onSuccess: () => unknown = NOOP, onFailure: () => unknown = NOOP): Promise<void> {
    if (this.agencies.length > 0) {
      onSuccess()
      return
    }
    const { locale } = this.appStateStore
    await runRequest({
      send: () =>
        NetworkService.get<Agency[] | ''>(
          '/agent/searchAgency',
          { data: { region: COUNTRY, locale } },
          { headers: getHeader(locale) },
          bffUrl(locale)
        ),
      write: response => response && this.storeAgencies(response),
      log: 'Error while fetching agency list',
      onSuccess: response => (response ? onSuccess() : onFailure()),
      onFailure: () => onFailure()
    })
  }

  async createAgency(
    { name, ceaLicenseNo }: Omit<Agency, 'id'>,
    onSuccess: (agency: Agency) => unknown = NOOP,
    onFailure: () => unknown = NOOP
  ): Promise<void> {
    const { locale } = this.appStateStore
    await runRequest({
      send: () =>
        NetworkService.post<Partial<Agency>>(
          `/agency?region=${COUNTRY}`,
          { data: { name, ceaLicenseNo } },
          { headers: getHeader(locale) },
          kvoSf2BaseUrl(locale)
        ),
      log: 'Error while creating agency',
      onSuccess: agency => (agency.id ? onSuccess(agency as Agency) : onFailure()),
      onFailure: () => onFailure()
    })
  }

  clear = () => {
    this.agencies = []
    this.agencySet.clear()
  }

  private storeAgencies(response: Agency[]) {
    this.agencySet.clear()
    this.agencies = response.filter(
      ({ id, name }) => id && name && !this.agencySet.has(name) && this.agencySet.add(name)
    )
  }
}
