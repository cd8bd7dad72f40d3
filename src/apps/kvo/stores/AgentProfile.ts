import { asyncStore } from '@platform/storage/asyncStore'
import { makeAutoObservable } from 'mobx'
import { marketplaceBffApiUrl } from '../base/addresses/serviceUrls'
import { Marketplaces } from '../base/constants/brands'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { discardResponses, runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import type { Auth } from './auth/Auth'

interface FetchInfo {
  isLoading: boolean
  error: unknown
}

const initialFetchInfo: FetchInfo = { isLoading: false, error: null }

/** Stores whether to promote the newer public profile to the agent, and whether the agent has already visited it. */
export class AgentProfile {
  shouldShowSellerProfileSection = false
  hasVisitedAgentProfileV2 = false
  fetchInfo = initialFetchInfo

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(this, { authStore: false, appStateStore: false }, { autoBind: true, deep: false })
  }

  async fetchAgentProfile(): Promise<void> {
    const agentId = this.authStore.data?.user.agentId
    await runRequest({
      target: [this, 'hasVisitedAgentProfileV2'],
      send: () => asyncStore.getItem(`agent-profile-v2-entry-point-visited-${agentId}`),
      write: visited => {
        this.hasVisitedAgentProfileV2 = visited === 'true'
      },
      onSuccess: () => this.fetchInvitation()
    })
  }

  clear() {
    discardResponses(this)
    this.shouldShowSellerProfileSection = false
    this.hasVisitedAgentProfileV2 = false
    this.fetchInfo = initialFetchInfo
  }

  private async fetchInvitation() {
    const { locale } = this.appStateStore
    const end = (error: unknown = null) => {
      this.fetchInfo = { isLoading: false, error }
    }
    await runRequest({
      target: [this, 'shouldShowSellerProfileSection'],
      send: () =>
        NetworkService.get<{ data?: { shouldShowSellerProfileSection?: boolean } }>(
          'bff/agent/agent-profile',
          { data: { locale, region: COUNTRY, marketplace: Marketplaces.Kvo } },
          null,
          marketplaceBffApiUrl(locale),
          ''
        ),
      write: ({ data }) => {
        this.shouldShowSellerProfileSection = data?.shouldShowSellerProfileSection ?? false
        end()
      },
      writeFailure: end,
      loading: isLoading => {
        if (isLoading) this.fetchInfo = { isLoading, error: null }
      },
      log: 'Error while fetching agent profile',
      logsOffline: true
    })
  }
}
