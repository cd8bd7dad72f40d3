import { path } from '@core/network/path'
import type { Refusal } from '@core/payments/faults'
import type { Outcome } from '@core/payments/SinglePayments'
import { makeAutoObservable } from 'mobx'
import { monetizationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY, isSG } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { NetworkService, type RequestOptions } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { originOf } from '../credits/originOf'
import type { Payments } from '../credits/Payments'
import type { Features } from '../Features'
import {
  type CampaignConfig,
  type CampaignConfigResponse,
  type CampaignSettings,
  DEFAULT_CAMPAIGN_CONFIG,
  getDefaultCampaignConfig
} from './campaignConfig'
import { type CampaignStatuses, type CampaignStatusResponse, formattingCampaignListing } from './campaignStatus'

type ListingId = number | string

/** Called after a failure. `refusal.code` shows whether the service refused the request or the outcome is unknown. */
type FailureCallback = (refusal: Refusal) => unknown

const idle = { loading: false, loaded: false, error: null as unknown }
const noCampaigns = { listings: 0, agents: 0 }

export const clientOrigin = originOf('campaign')

/** Campaigns that show a listing more often in search results. */
export class PromotedListingService {
  /** Campaign statuses by listing ID. */
  selectedCampaignsStatusById: CampaignStatuses = {}
  /** Default campaign configs from the service, by listing ID. */
  private configs: Readonly<Record<string, CampaignConfigResponse>> = {}

  // All fields below belong to the listing whose campaign is open.
  openListingId: string | undefined = undefined
  campaignConfigData: CampaignConfigResponse | null = null
  /** Config of the open campaign. Contains default values until `hasConfigOf` is true for the listing. */
  selectedCampaignConfig: CampaignConfig = DEFAULT_CAMPAIGN_CONFIG
  /** Loading state of the campaign config, not of other requests. */
  fetchStatus = idle
  totalSimilarListing = 0
  activeCampaignCount = noCampaigns
  /** Makes the promote screen reload the config. */
  requestRefetchCampaignConfig = true

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    private readonly features: Features,
    private readonly payments: Payments
  ) {
    makeAutoObservable<PromotedListingService, 'features' | 'payments'>(
      this,
      {
        authStore: false,
        appStateStore: false,
        features: false,
        payments: false
      },
      { autoBind: true, deep: false }
    )
  }

  /** Clears the previous listing's data when a screen opens. */
  openCampaign(listingId: ListingId) {
    this.openListingId = String(listingId)
    for (const name of ['totalSimilarListing', 'activeCampaignCount']) discardResponses(this, name)
    this.clearOpenCampaign()
  }

  /** Whether the displayed config was loaded for this listing. Until then, the agent can't confirm anything. */
  hasConfigOf(listingId: ListingId): boolean {
    return this.isOpen(listingId) && this.campaignConfigData !== null && this.configs[listingId] !== undefined
  }

  /**
   * Returns the default campaign config for a listing, even if another listing's campaign is on screen. Undefined until
   * the config has been loaded.
   */
  configOf(listingId: ListingId, hasAdCredits: boolean): CampaignConfig | undefined {
    const response = this.configs[listingId]
    return response && getDefaultCampaignConfig(response, hasAdCredits)
  }

  async fetchCampaignConfig(listingId: ListingId, hasAdCredits: boolean): Promise<void> {
    /** Calls `write` only if this listing's campaign is still the one on screen. */
    const writeIfOpen = (write: () => void) => {
      if (this.isOpen(listingId)) write()
    }
    await runRequest({
      target: [this, 'configs', listingId],
      send: () => this.get<CampaignConfigResponse>(`${this.agentPath}/campaignConfig`, { listingId }),
      write: response => {
        if (!response.defaults) throw new Error('The response contains no campaign')
        const config = getDefaultCampaignConfig(response, hasAdCredits)
        this.configs = { ...this.configs, [listingId]: response }
        writeIfOpen(() => {
          this.selectedCampaignConfig = config
          this.campaignConfigData = response
        })
      },
      writeFailure: error =>
        writeIfOpen(() => {
          this.selectedCampaignConfig = DEFAULT_CAMPAIGN_CONFIG
          this.campaignConfigData = null
          this.fetchStatus = { ...this.fetchStatus, error }
        }),
      loading: loading =>
        writeIfOpen(() => {
          this.fetchStatus = { loading, loaded: false, error: loading ? null : this.fetchStatus.error }
        }),
      log: 'Error while fetchCampaignConfig'
    })
  }

  setCampaignConfig(config: CampaignConfig) {
    const { priorityIndex, price, promo, cpm, minBudget, maxBudget } = config
    const { budgetValue, dailyAppearanceSearch, duration, priorityLabel } = config
    this.selectedCampaignConfig = {
      ...{ priorityIndex, price, promo, cpm, minBudget, maxBudget },
      ...{ budgetValue, dailyAppearanceSearch, duration, priorityLabel }
    }
  }

  clearCampaignConfig() {
    this.selectedCampaignConfig = DEFAULT_CAMPAIGN_CONFIG
  }

  /** Starts a campaign. The first day is charged at once. */
  createCampaign(
    listingId: ListingId,
    settings: CampaignSettings,
    onSuccess: () => unknown = NOOP,
    onFailure: FailureCallback = NOOP
  ): Promise<Outcome> {
    return this.payments.pay({
      ...this.request('campaign', listingId, settings, onSuccess, onFailure),
      product: 'campaign',
      order: `${settings.budget} ${settings.duration} ${settings.priority}`,
      credits: this.features.data['promoted-listing-adcredits'] ? 'ad' : 'prime',
      charge: settings.budget,
      log: 'Error while createCampaign',
      isDone: async () => {
        const { active, insufficientCredits } = this.selectedCampaignsStatusById[listingId] ?? {}
        return active === true || insufficientCredits === true
      }
    })
  }

  /**
   * Changes a campaign. Nothing is charged now, but the next day is charged at the new budget. After a lost response,
   * `isDone` checks whether the campaign was changed.
   */
  editCampaign(
    settings: CampaignSettings,
    listingId: ListingId,
    onSuccess: () => unknown = NOOP,
    onFailure: FailureCallback = NOOP,
    isDone?: () => Promise<Outcome>
  ): Promise<Outcome> {
    const request = this.request('editCampaign', listingId, settings, onSuccess, onFailure)
    return this.payments.once({ ...request, log: 'Error while editCampaign', isDone })
  }

  /** Loads which listings have a campaign. Only Singapore has campaigns. Resolves to false on failure. */
  async fetchCampaignListingStatuses(): Promise<boolean> {
    if (!isSG) return true
    return runRequest({
      target: [this, 'selectedCampaignsStatusById'],
      send: () => this.requestStatuses(),
      write: response => {
        this.selectedCampaignsStatusById = formattingCampaignListing(response)
      },
      log: 'Error while fetching campaign listing statuses',
      logsOffline: true
    })
  }

  /** Resolves to the IDs of the listings with an active campaign. Rejects on failure. */
  async fetchActiveListingIds(options?: RequestOptions): Promise<string[]> {
    const statuses = formattingCampaignListing(await this.requestStatuses(options))
    return Object.keys(statuses).filter(id => statuses[id]?.active)
  }

  /** Loads the number of campaigns for similar listings. */
  async getTotalSimilarCampaigns(listingId: ListingId): Promise<void> {
    const write = (response?: { count?: number | null }) => {
      if (this.isOpen(listingId)) this.totalSimilarListing = response?.count || 0
    }
    await runRequest({
      target: [this, 'totalSimilarListing'],
      send: () => this.get<{ count?: number | null }>(`${this.agentPath}/totalSimilarListings`, { listingId }),
      write,
      writeFailure: () => write(),
      log: 'Error while getTotalSimilarCampaigns'
    })
  }

  async fetchActiveCampaignCount(districtCode?: string | null): Promise<void> {
    if (!districtCode) return
    await runRequest({
      target: [this, 'activeCampaignCount'],
      send: () => this.get<typeof noCampaigns>('/promote/activeCampaignCountByDistrict', { districtCode }),
      write: response => {
        this.activeCampaignCount = response
      },
      log: 'Error while fetchActiveCampaignCount'
    })
  }

  isActivePromotedListing(listingId: ListingId): boolean {
    return this.selectedCampaignsStatusById[listingId]?.active ?? false
  }

  clear() {
    discardResponses(this)
    this.selectedCampaignsStatusById = {}
    this.configs = {}
    this.openListingId = undefined
    this.clearOpenCampaign()
  }

  private clearOpenCampaign() {
    this.clearCampaignConfig()
    this.campaignConfigData = null
    this.fetchStatus = idle
    this.totalSimilarListing = 0
    this.activeCampaignCount = noCampaigns
    this.requestRefetchCampaignConfig = true
  }

  private isOpen(listingId: ListingId): boolean {
    return this.openListingId === undefined || this.openListingId === String(listingId)
  }

  private request(
    name: 'campaign' | 'editCampaign',
    listingId: ListingId,
    settings: CampaignSettings,
    onSuccess: () => unknown,
    onFailure: FailureCallback
  ) {
    return {
      subjects: [`campaign ${listingId}`],
      send: async () => {
        const response = await NetworkService.post(
          `${this.agentPath}/${name}?${new URLSearchParams({ region: COUNTRY, listingId: String(listingId) })}`,
          { data: { origin: clientOrigin, ...settings } },
          null,
          monetizationUrl(this.appStateStore.locale)
        )
        // Only `false` is a refusal. After an empty response, the campaign may be running.
        return (response || response === false ? { response } : undefined) as { response: unknown }
      },
      refusalOf: ({ response }: { response: unknown }) => (response === false ? {} : undefined),
      reread: () => this.fetchCampaignListingStatuses(),
      onSuccess: () => onSuccess(),
      onFailure: (refusal: Refusal) => onFailure(refusal)
    }
  }

  private async requestStatuses(options?: RequestOptions): Promise<CampaignStatusResponse[]> {
    const response = await this.get<CampaignStatusResponse[] | null>(
      `${this.agentPath}/listingStatuses`,
      undefined,
      options
    )
    return Array.isArray(response) ? response : []
  }

  private get agentPath(): string {
    return path`/promote/${String(this.authStore.data?.user.agentId)}`
  }

  private get<T>(address: string, query?: object, options?: RequestOptions): Promise<T> {
    return NetworkService.get<T>(
      address,
      { data: { region: COUNTRY, ...query } },
      options,
      monetizationUrl(this.appStateStore.locale)
    )
  }
}
