import { path } from '@core/network/path'
import { makeAutoObservable, observable } from 'mobx'
import { monetizationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY, isSG } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import {
  type CampaignConfig,
  type CampaignConfigAnswer,
  DEFAULT_CAMPAIGN_CONFIG,
  getDefaultCampaignConfig
} from './campaignConfig'
import { type CampaignStatusAnswer, type CampaignStatuses, formattingCampaignListing } from './campaignStatus'

/** Campaigns that give a listing more appearances in searches. */
export class PromotedListingService {
  campaignConfigData: CampaignConfigAnswer | null = null
  selectedCampaignConfig: CampaignConfig = DEFAULT_CAMPAIGN_CONFIG
  /** By listing. */
  selectedCampaignsStatusById: CampaignStatuses = {}
  fetchStatus: { loading: boolean; loaded: boolean; error: unknown } = { loading: false, loaded: false, error: null }

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      {
        authStore: false,
        appStateStore: false,
        campaignConfigData: observable.ref,
        selectedCampaignConfig: observable.ref,
        selectedCampaignsStatusById: observable.ref,
        fetchStatus: observable.ref
      },
      { autoBind: true }
    )
  }

  async fetchCampaignConfig(listingId: number | string, hasAdCredits: boolean): Promise<void> {
    const agentId = String(this.authStore.data?.user.agentId)
    await ask({
      place: [this, 'selectedCampaignConfig'],
      send: () =>
        NetworkService.get<CampaignConfigAnswer>(
          path`/promote/${agentId}/campaignConfig`,
          { data: { region: COUNTRY, listingId } },
          null,
          monetizationUrl(this.appStateStore.locale)
        ),
      write: answer => {
        this.selectedCampaignConfig = getDefaultCampaignConfig(answer, hasAdCredits)
        this.campaignConfigData = answer
      },
      writeFailure: error => {
        this.selectedCampaignConfig = DEFAULT_CAMPAIGN_CONFIG
        this.fetchStatus = { ...this.fetchStatus, error }
      },
      loading: loading => {
        this.fetchStatus = { loading, loaded: false, error: loading ? null : this.fetchStatus.error }
      },
      log: 'Error while fetchCampaignConfig'
    })
  }

  /** Reads which listings have a campaign; there are campaigns in Singapore only. */
  async fetchCampaignListingStatuses(): Promise<void> {
    if (!isSG) return
    const agentId = String(this.authStore.data?.user.agentId)
    await ask({
      place: [this, 'selectedCampaignsStatusById'],
      send: () =>
        NetworkService.get<CampaignStatusAnswer[]>(
          path`/promote/${agentId}/listingStatuses`,
          { data: { region: COUNTRY } },
          null,
          monetizationUrl(this.appStateStore.locale)
        ),
      write: answer => {
        this.selectedCampaignsStatusById = Array.isArray(answer) ? formattingCampaignListing(answer) : {}
      },
      log: 'Error while fetching campaign listing statuses'
    })
  }

  clear() {
    forget(this)
    this.selectedCampaignsStatusById = {}
    this.campaignConfigData = null
    this.selectedCampaignConfig = DEFAULT_CAMPAIGN_CONFIG
    this.fetchStatus = { loading: false, loaded: false, error: null }
  }
}
