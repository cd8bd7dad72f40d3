import { path } from '@core/network/path'
import { makeAutoObservable, observable, runInAction } from 'mobx'
import { featuresUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { DEFAULT_FEATURES, type FeatureFlags } from '../base/constants/features'
import { logFailure } from '../base/logging/logFailure'
import { NetworkService } from '../base/network/NetworkService'
import type { AppState } from './AppState'
import type { Auth } from './auth/Auth'

/** The agent's feature flags. One that is missing is off. */
export class Features {
  data: FeatureFlags = DEFAULT_FEATURES
  status: { loading: boolean; loaded: boolean; error: unknown } = { loading: true, loaded: false, error: null }

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      { authStore: false, appStateStore: false, data: observable.ref, status: observable.ref },
      { autoBind: true }
    )
  }

  get isRefreshing(): boolean {
    return !this.status.loaded && !!this.data
  }

  get showPlaceholder(): boolean {
    return this.status.loading && !this.data
  }

  async fetchFeatures(maxAttempts = 1, attempt = 1): Promise<void> {
    const agentId = this.agentId
    const { locale } = this.appStateStore
    this.onLoading()
    try {
      const flags = await NetworkService.get<FeatureFlags>(
        path`/agent/${String(agentId)}/features`,
        { data: { locale, region: COUNTRY.toUpperCase() } },
        null,
        featuresUrl(locale)
      )
      if (agentId !== this.agentId) return
      runInAction(() => {
        this.data = flags
        this.offLoading()
      })
    } catch (error) {
      logFailure('Error while fetching features', error)
      if (agentId !== this.agentId) return
      runInAction(() => {
        if (Object.keys(this.data ?? {}).length === 0) this.data = DEFAULT_FEATURES
        this.offLoading(error)
      })
      if (maxAttempts > attempt) void this.fetchFeatures(maxAttempts, attempt + 1)
    }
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

  private get agentId() {
    return this.authStore.data?.user.agentId
  }
}
