import type { AccountManager } from '@service/billing-selfserve/BillingSelfserveApi'
import { comparer, makeAutoObservable } from 'mobx'
import { entitlementEngineUrl } from '../base/addresses/serviceUrls'
import { type EntitlementProductKey, type Entitlements, initialEntitlementData } from '../base/constants/entitlements'
import { NetworkService } from '../base/network/NetworkService'
import { discardResponses, fetchResult, runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import { requestAccountManager } from './accountManagerRequest'
import type { Auth } from './auth/Auth'
import type { Features } from './Features'

type Grants = Entitlements[string]

interface EntitlementsResponse {
  data?: { entitlements?: { products?: Record<string, { features: Grants } | undefined> } }
}

interface FetchInfo {
  isLoading: boolean
  error: unknown
  fetched: boolean
}

const initialFetchInfo: FetchInfo = { isLoading: true, error: null, fetched: false }

/** What the agent's subscription package allows, by product. Nothing is allowed until a product has been loaded. */
export class EntitlementEngine {
  entitlements = initialEntitlementData
  fetchInfo = initialFetchInfo
  accountManagerInfo: AccountManager['owner'] | undefined = undefined
  private readonly requestedProducts = new Set<EntitlementProductKey>()

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features
  ) {
    makeAutoObservable<EntitlementEngine, 'requestedProducts'>(
      this,
      {
        requestedProducts: false,
        authStore: false,
        appStateStore: false,
        features: false
      },
      { autoBind: true, deep: false }
    )
  }

  /** Whether entitlements are enforced. If not, agents may use everything. */
  get isDorvelleAppEntitlementEnabled(): boolean {
    return Boolean(this.features.data['dorvelle-app-entitlement'])
  }

  /** Resolves to the product's current entitlements, or undefined on failure. */
  async fetchEntitlementRules(productKey: EntitlementProductKey): Promise<Grants | undefined> {
    const agentId = this.authStore.data?.user.agentId
    this.requestedProducts.add(productKey)
    return fetchResult({
      target: [this, 'entitlements', productKey],
      send: async () => {
        const { data } = await NetworkService.get<EntitlementsResponse>(
          '/readonly/agent/entitlements',
          { data: { productKey, agentId } },
          null,
          entitlementEngineUrl(this.appStateStore.locale)
        )
        const grants = data?.entitlements?.products?.[productKey]?.features
        if (!grants) throw new Error(`The response contains no ${productKey}`)
        return grants
      },
      write: grants => {
        // Keep the old object if nothing has changed, to avoid re-renders.
        if (!comparer.structural(grants, this.entitlements[productKey])) {
          this.entitlements = { ...this.entitlements, [productKey]: grants }
        }
        this.endLoading()
      },
      loading: isLoading => isLoading && this.startLoading(),
      log: 'Error while fetching entitlement rules'
    })
  }

  /** Reloads the entitlements for all products that screens have requested. Resolves to false on failure. */
  async refresh(): Promise<boolean> {
    const grants = await Promise.all(
      [...this.requestedProducts].map(productKey => this.fetchEntitlementRules(productKey))
    )
    return grants.every(Boolean)
  }

  async fetchAccountManagerInfo(): Promise<void> {
    await runRequest({
      target: [this, 'accountManagerInfo'],
      send: () => requestAccountManager(this.appStateStore.locale, this.authStore.data?.user.umstid),
      write: ({ owner }) => {
        this.accountManagerInfo = owner
        this.endLoading()
      },
      loading: isLoading => isLoading && this.startLoading(),
      log: 'Error while fetching account manager info'
    })
  }

  startLoading() {
    this.fetchInfo = { ...this.fetchInfo, isLoading: true }
  }

  endLoading(error: unknown = null) {
    this.fetchInfo = { isLoading: false, error, fetched: true }
  }

  clear() {
    discardResponses(this)
    this.requestedProducts.clear()
    this.entitlements = initialEntitlementData
    this.fetchInfo = initialFetchInfo
    this.accountManagerInfo = undefined
  }
}
