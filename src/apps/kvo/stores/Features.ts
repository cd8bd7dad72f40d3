import { path } from '@core/network/path'
import { randomDelay } from '@core/network/randomDelay'
import { comparer, makeAutoObservable } from 'mobx'
import { featuresUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { DEFAULT_FEATURES, type FeatureFlags } from '../base/constants/features'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import type { Auth } from './auth/Auth'

/** The agent's feature flags. Missing flags are off. */
export class Features {
  data: FeatureFlags = DEFAULT_FEATURES
  status: { loading: boolean; loaded: boolean; error: unknown } = { loading: true, loaded: false, error: null }

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(this, { authStore: false, appStateStore: false }, { autoBind: true, deep: false })
  }

  get isRefreshing(): boolean {
    return !this.status.loaded && !!this.data
  }

  get showPlaceholder(): boolean {
    return this.status.loading && !this.data
  }

  /** Whether the feature flags are loading for the first time, and no saved flags are available. */
  get isFirstLoad(): boolean {
    return this.status.loading && comparer.structural(this.data, DEFAULT_FEATURES)
  }

  async fetchFeatures(): Promise<void> {
    this.onLoading()
    await runRequest({
      target: [this, 'data'],
      send: this.requestFlags,
      write: flags => {
        this.data = flags
        this.offLoading()
      },
      writeFailure: error => {
        if (Object.keys(this.data ?? {}).length === 0) this.data = DEFAULT_FEATURES
        this.offLoading(error)
      },
      log: 'Error while fetching features',
      // Try again later, or one failed request would hide new features from the agent.
      onFailure: () => {
        setTimeout(() => this.authStore.data && void this.refresh(), randomDelay(10_000, 20_000))
      }
    })
  }

  /** Reloads the flags without a loading state. A failure keeps the old flags. Resolves to false on failure. */
  async refresh(): Promise<boolean> {
    if (this.status.loading) return true
    return runRequest({
      target: [this, 'data'],
      send: this.requestFlags,
      write: flags => {
        if (!comparer.structural(flags, this.data)) this.data = flags
        this.offLoading()
      },
      log: 'Error while refreshing features'
    })
  }

  /** Loads the flags. All truthy values, such as 1, switch a flag on. */
  private async requestFlags(): Promise<FeatureFlags> {
    const agentId = String(this.authStore.data?.user.agentId)
    const { locale } = this.appStateStore
    const flags = await NetworkService.get<FeatureFlags>(
      path`/agent/${agentId}/features`,
      { data: { locale, region: COUNTRY.toUpperCase() } },
      null,
      featuresUrl(locale)
    )
    // The service returns an empty object for agents without flags. If there is no object at all, something went wrong.
    if (!flags) throw new Error('The response contains no features')
    return Object.fromEntries(Object.entries(flags).map(([name, value]) => [name, Boolean(value)]))
  }

  onLoading() {
    this.status = { loading: true, loaded: false, error: null }
  }

  offLoading(error: unknown = null) {
    this.status = { loading: false, loaded: true, error }
  }

  clear() {
    this.data = DEFAULT_FEATURES
  }
}
