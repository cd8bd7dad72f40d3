import { readDate } from '@core/dates/readDate'
import { makeAutoObservable } from 'mobx'
import { adProductsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY, selectByMarket } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { type CreditEntry, getPurschaseBalance, sumOfCredits } from './getPurschaseBalance'

export interface CreditInfo {
  amount: number
  isExpiring: boolean
  isLowCredits: boolean
  nearestExpiringPackage: { balance: number; date: string } | null
}

/** The agent's credits by type, sorted by expiry date, earliest first. */
interface CreditPackages {
  ad?: CreditEntry[] | null
  prime?: CreditEntry[] | null
}

/** Credits are low below these amounts. In Thailand, prime credits buy nothing, so they are never low. */
const lowAmounts = { ad: 20, prime: selectByMarket({ sg: 50, my: 50, th: 0 }) }
/** Credits are marked as expiring this long before they expire, in ms. */
const expiringSoon = 30 * 24 * 3600_000

export class BalanceCredit {
  /** Ad credits. Undefined until they have been loaded. */
  data: number | undefined = undefined
  ad: CreditInfo | null = null
  prime: CreditInfo | null = null
  creditsInfoFetchInfo = { isLoading: false }

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(this, { authStore: false, appStateStore: false }, { autoBind: true, deep: false })
  }

  /** Reloads the ad credits. Resolves to false on failure. */
  getAvailableCredit(): Promise<boolean> {
    return runRequest({
      target: [this, 'data'],
      send: () => this.get<{ adCredit?: number | null }>('/agent/credits'),
      write: ({ adCredit }) => {
        this.data = adCredit ?? undefined
      },
      log: 'Error while fetching available credit'
    })
  }

  /** Reloads the ad and prime credits with their expiry dates. Resolves to false on failure. */
  fetchCreditInfo(): Promise<boolean> {
    return runRequest({
      target: [this, 'creditInfo'],
      send: () => this.get<CreditPackages>('/agent/credits/packages'),
      write: ({ ad, prime }) => {
        // If one list is missing, the agent has no credits of that type. If both are missing, the balance is unknown.
        const none = ad || prime ? [] : undefined
        this.ad = infoOf(ad ?? none, lowAmounts.ad)
        this.prime = infoOf(prime ?? none, lowAmounts.prime)
      },
      loading: isLoading => {
        this.creditsInfoFetchInfo = { isLoading }
      },
      log: 'Error while fetching credit info'
    })
  }

  clear() {
    discardResponses(this)
    this.data = undefined
    this.ad = null
    this.prime = null
    this.creditsInfoFetchInfo = { isLoading: false }
  }

  private get<T>(path: string): Promise<T> {
    const agentId = this.authStore.data?.user.agentId
    return NetworkService.get<T>(
      path,
      { data: { region: COUNTRY, agentId } },
      null,
      adProductsUrl(this.appStateStore.locale)
    )
  }
}

function infoOf(entries: CreditEntry[] | undefined, low: number): CreditInfo | null {
  // If the balance of any entry is missing, the total is unknown.
  if (!entries || entries.some(({ balance }) => typeof balance !== 'number')) return null
  const amount = sumOfCredits(entries.map(({ balance }) => balance))
  const date = entries[0]?.expiryDate?.date
  return {
    amount,
    isExpiring:
      date !== undefined && (readDate(date)?.valueOf() ?? Number.POSITIVE_INFINITY) - Date.now() < expiringSoon,
    isLowCredits: amount < low,
    nearestExpiringPackage: date === undefined ? null : { balance: getPurschaseBalance(entries), date }
  }
}
