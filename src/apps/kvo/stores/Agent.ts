import { searchFreetextUrl } from '../base/addresses/serviceUrls'
import { AppPrefix } from '../base/constants/brands'
import { COUNTRY, selectByMarket } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import { Search } from './Search'

export interface PublicAgent {
  agentId: number
  agentName: string
  agencyName?: string
  licenseNo?: string
}

/** Searches for agents by their own name or their agency's name. */
export class Agent extends Search<PublicAgent> {
  /** Agents found on the current page of results. */
  get agentData() {
    return this.results
  }

  get isNoAgents() {
    return this.hasNoResults
  }

  async getAgents({ pageNumber, limit = 20 }: { pageNumber: number; limit?: number }): Promise<void> {
    const { searchText: text } = this
    const { locale } = this.appStateStore
    await runRequest({
      target: [this, 'results'],
      send: () =>
        NetworkService.get<{ docs?: PublicAgent[] }>(
          '/search/agent/public',
          {
            data: {
              page: pageNumber,
              limit,
              region: COUNTRY,
              name: text,
              agency_name: text,
              locale,
              appPrefix: selectByMarket(AppPrefix)
            }
          },
          null,
          searchFreetextUrl(locale)
        ),
      write: ({ docs }) => {
        this.results = Array.isArray(docs) ? docs : []
        this.hasNoResults = this.results.length === 0
        this.endLoading()
      },
      writeFailure: error => this.endLoading(error),
      loading: isLoading => isLoading && this.startLoading(),
      log: 'Error while fetching agent'
    })
  }
}
