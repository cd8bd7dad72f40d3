import { readDate } from '@core/dates/readDate'
import { makeAutoObservable } from 'mobx'
import { adProductsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY, ofMarket } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { type CreditEntry, getPurschaseBalance, sumOfCredits } from './getPurschaseBalance'

export interface CreditInfo {
  amount: number
  isExpiring: boolean
  isLowCredits: boolean
  nearestExpiringPackage: { balance: number; date: string } | null
}

/** The credits of each kind; what runs out first stands first. */
interface CreditPackages {
  ad?: CreditEntry[] | null
  prime?: CreditEntry[] | null
}

/** Below these amounts, credits are low. In Thailand, prime credits buy nothing: nobody lacks them. */
const lowAmounts = { ad: 20, prime: ofMarket({ sg: 50, my: 50, th: 0 }) }
/** That many milliseconds before they run out, credits are expiring. */
const expiringSoon = 30 * 24 * 3600_000

/** How many credits the agent has. */
export class BalanceCredit {
  /** Ad credits; nothing until they have been read. */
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

  /** Reads the ad credits again. Tells whether that worked. */
  getAvailableCredit(): Promise<boolean> {
    return ask({
      place: [this, 'data'],
      send: () => this.get<{ adCredit?: number | null }>('/agent/credits'),
      write: ({ adCredit }) => {
        this.data = adCredit ?? undefined
      },
      log: 'Error while fetching available credit'
    })
  }

  /** Reads again what credits there are, prime credits included, and until when. */
  fetchCreditInfo(): Promise<boolean> {
    return ask({
      place: [this, 'creditInfo'],
      send: () => this.get<CreditPackages>('/agent/credits/packages'),
      write: ({ ad, prime }) => {
        // Whoever has none of one kind may have no list of it; without either, nobody knows.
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
    forget(this)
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
  // Without one balance, nobody knows the sum.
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
