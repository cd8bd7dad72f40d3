import { listingsChanged } from '@core/host-bridge/hostBridge'
import { bestEffort } from '@core/network/bestEffort'
import { DoneEarlierError, type Found } from '@core/network/sendChange'
import { isRecent } from '@core/network/unconfirmedChanges'
import type { Refusal } from '@core/payments/faults'
import {
  type Outcome,
  type PaymentCalls,
  type SinglePayment,
  SinglePayments,
  UnreadableResponse
} from '@core/payments/SinglePayments'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { isOutcomeUnknown, RequestError } from '../../base/network/RequestError'
import { runRequest } from '../../base/network/runRequest'
import type { AppStore } from '../AppStore'
import { PaymentErrorCode } from './faults'
import { sumOfCredits } from './getPurschaseBalance'

type ListingId = number | string

/** How long to wait before loading credits again after a failure, in ms. */
const retryDelay = 5000

interface Charge {
  /** The price that the agent was shown, in credits. If the price is unknown, the payment isn't sent. */
  charge: number | null | undefined
}

interface Order<S> {
  /**
   * Distinguishes orders of the same product, for example by duration. Don't include the price or the origin, because a
   * retry may change them.
   */
  order?: string
  /** Loads the state before the payment, which is passed to `isDone` for comparison. */
  before?: () => S | Promise<S>
  /** Checks whether the order has gone through. Called after a lost response. */
  isDone?: (before: S) => Promise<Found>
}

export interface Payment<T, S = undefined>
  extends Omit<SinglePayment<T>, 'obstacle' | 'before' | 'isDone'>,
    Order<S>,
    Charge {
  credits: 'ad' | 'prime'
}

/** State before a payment, to find out later whether the payment went through. */
interface Before<S> {
  balance?: number
  /** Credits that the agent spent between the start of the app and this payment. */
  paid: number
  at: number
  order?: string
  state?: S
}

/** Response to an action on listings or their ad products, such as a repost. */
export interface PaidResponse {
  status?: number
  /** ID of the bulk action, if the request was for many listings. */
  batchId?: string
  statusDescription?: string | null
}

/** Makes all payments with the agent's credits. Don't send requests that cost credits in any other way. */
export class Payments {
  private readonly singlePayments: SinglePayments
  /** Queue of reloads after payments. They don't run in parallel, because a newer one would cancel an older one. */
  private reloading: Promise<unknown> = Promise.resolve()
  private readonly startedAt = Date.now()
  /** Credits spent since `startedAt`, by agent ID and type. */
  private readonly spent = new Map<string, number>()
  /** Whether the agent has paid for something since the credits were last loaded. */
  private isBalanceOutdated = false
  /** A reload that was requested, but hasn't been sent yet. */
  private pendingReload: Promise<boolean> | undefined
  /** Latest reload of the credits. Undefined if it began before the last payment. */
  private latestReload: Promise<boolean> | undefined

  constructor(private readonly stores: AppStore) {
    this.singlePayments = new SinglePayments({
      session: () => this.session(),
      request: runRequest,
      isOutcomeUnknown: isOutcomeUnknown,
      refusalOfError
    })
  }

  /** Sends a payment only once, even after repeated presses. Then reloads the credits and the changed data. */
  pay<T, S = undefined>(payment: Payment<T, S>): Promise<Outcome> {
    const { charge, credits, order, before, send, reread, isDone, onSuccess, onFailure, ...others } = payment
    let state: S | undefined
    let haveCreditsChanged = false
    const work = this.singlePayments.pay<T, Before<S>>({
      ...others,
      obstacle: async () => {
        const obstacle = await this.findObstacle(charge, credits)
        if (!obstacle) state = await before?.()
        return obstacle
      },
      before: () => ({ balance: this.balance(credits), paid: this.amountSpent(credits), at: Date.now(), order, state }),
      send: () => {
        this.markCreditsOutdated()
        return send().finally(() => this.markCreditsOutdated())
      },
      reread: () => {
        const reloading = this.reloading.then(async () => {
          const results = await Promise.all([this.reloadCredits(), reread().catch(() => false)])
          return results.every(each => each !== false)
        })
        this.reloading = reloading
        return reloading
      },
      isDone: async earlier => {
        if (!earlier) return false
        const found = isDone ? await isDone(earlier.state as S) : false
        if (found) return earlier.order === order ? found : 'earlier'
        // Reposts can safely be sent again, because the service refuses a second repost within a day, and doesn't
        // charge for it.
        if (found === undefined || !charge || payment.product === 'repost' || isRecent(earlier)) return found
        // The earlier order can't be found, but may have been paid for. If the balance has changed since, warn the
        // agent once. If they press the button again, send the payment.
        haveCreditsChanged = this.hasBalanceChanged(credits, earlier)
        return haveCreditsChanged && 'earlier'
      },
      onSuccess: response => {
        this.spent.set(this.spentKey(credits), this.amountSpent(credits) + (charge ?? 0))
        return onSuccess?.(response)
      },
      onFailure: (refusal, error) => {
        if (!(error instanceof DoneEarlierError)) return onFailure?.(refusal, error)
        listingsChanged.next()
        return onFailure?.(haveCreditsChanged ? { code: PaymentErrorCode.CreditsChanged } : refusal, error)
      }
    })
    return withListingsNotification(work)
  }

  /** Pays with ad credits for an action on listings. Pass `reread` to reload all of the listings in one request. */
  payForListings<T extends PaidResponse, S = undefined>(
    ids: readonly ListingId[],
    calls: Omit<PaymentCalls<T>, 'isDone'> &
      Order<S> &
      Charge &
      Partial<Pick<Payment<T>, 'reread' | 'product' | 'refusalOf'>>
  ): Promise<Outcome> {
    return this.pay({
      subjects: ids.map(id => `listing ${id}`),
      credits: 'ad',
      refusalOf: refusalOfListing,
      reread: async () => {
        const results = await Promise.all(ids.map(id => this.reloadListing(id)))
        return results.every(Boolean)
      },
      ...calls
    })
  }

  /**
   * Sends a change that costs nothing, such as taking listings off the market. Ignores repeated presses. `isDone` has
   * to check everything that the request changes.
   */
  once<T>(
    work: PaymentCalls<T> & Pick<Payment<T>, 'subjects' | 'refusalOf'> & Partial<Pick<Payment<T>, 'reread'>>
  ): Promise<Outcome> {
    return withListingsNotification(
      this.singlePayments.pay({
        obstacle: async () => undefined,
        reread: async () => true,
        isRepeatable: true,
        ...work
      })
    )
  }

  /** Reloads the balances and expiry dates of the agent's credits. Resolves to false on failure. */
  reloadCredits(isRetry = false): Promise<boolean> {
    const { signInCount } = this.session()
    // Combine simultaneous calls, because several callers request the credits when the agent returns to the app.
    this.pendingReload ??= Promise.resolve().then(async () => {
      const reloading = this.pendingReload
      this.pendingReload = undefined
      const { balanceCredit } = this.stores
      const results = await Promise.all([balanceCredit.getAvailableCredit(), balanceCredit.fetchCreditInfo()])
      const areLoaded = results.every(Boolean)
      if (reloading === this.latestReload) this.isBalanceOutdated = !areLoaded
      // If the credits can't be loaded, try once more after a while, unless they have been reloaded by then.
      const retry = () =>
        this.isBalanceOutdated && signInCount === this.session().signInCount && void this.reloadCredits(true)
      if (!areLoaded && !isRetry) setTimeout(retry, retryDelay)
      return areLoaded
    })
    this.latestReload = this.pendingReload
    return this.pendingReload
  }

  private async loadLatestCredits(): Promise<boolean> {
    return (await this.latestReload) || this.reloadCredits()
  }

  /** Marks the credits as outdated, and ignores a running reload, which may not include this payment. */
  private markCreditsOutdated() {
    this.isBalanceOutdated = true
    this.latestReload = undefined
  }

  private session() {
    const { data, signInCount } = this.stores.auth
    return { agentId: data?.user.agentId, signInCount }
  }

  private spentKey(credits: Payment<unknown>['credits']): string {
    return `${this.session().agentId} ${credits}`
  }

  private amountSpent(credits: Payment<unknown>['credits']): number {
    return this.spent.get(this.spentKey(credits)) ?? 0
  }

  private balance(credits: Payment<unknown>['credits']): number | undefined {
    const { balanceCredit } = this.stores
    return credits === 'ad' ? balanceCredit.data : balanceCredit.prime?.amount
  }

  /** Whether something other than the app has changed the balance. An unknown balance counts as changed. */
  private hasBalanceChanged(credits: Payment<unknown>['credits'], { balance, paid, at }: Before<unknown>): boolean {
    const spentSince = this.amountSpent(credits) - (at < this.startedAt ? 0 : paid)
    return balance !== sumOfCredits([this.balance(credits) ?? Number.NaN, spentSince])
  }

  /** Returns why the agent can't pay, if the app can tell. If the balance is unknown, the service decides. */
  private async findObstacle(
    charge: Charge['charge'],
    credits: Payment<unknown>['credits']
  ): Promise<Refusal | undefined> {
    if (typeof charge !== 'number' || !Number.isFinite(charge)) return { code: PaymentErrorCode.PriceUnknown }
    const { balanceCredit } = this.stores
    const canPay = () => charge <= (this.balance(credits) ?? Number.NEGATIVE_INFINITY)
    const loadBalance = () => (credits === 'ad' ? balanceCredit.getAvailableCredit() : balanceCredit.fetchCreditInfo())
    const { isBalanceOutdated } = this
    if (!isBalanceOutdated && canPay()) return undefined
    // Reload the balance before refusing, because the agent may have bought credits in the meantime.
    const isLoaded = await bestEffort(isBalanceOutdated ? this.loadLatestCredits() : loadBalance())
    return isLoaded && this.balance(credits) !== undefined && !canPay()
      ? { code: PaymentErrorCode.NoCredits }
      : undefined
  }

  private async reloadListing(id: ListingId): Promise<boolean> {
    const results = await Promise.all([
      this.stores.listingPrices.prices(id),
      this.stores.getIfCreated('listings')?.reloadListing(id) ?? true
    ])
    return results.every(each => each !== false)
  }
}

/** Waits for the payment, then tells the screens that show listings to reload, even if the outcome is unknown. */
async function withListingsNotification(work: Promise<Outcome>): Promise<Outcome> {
  const outcome = await work
  if (outcome !== false) listingsChanged.next()
  return outcome
}

/** Returns the service's refusal, if any. A refusal can come with a successful HTTP status. */
export function refusalOfListing({ status, statusDescription, batchId }: PaidResponse): Refusal | undefined {
  if (status === 0 || status === 200 || batchId) return undefined
  if (typeof status !== 'number') throw new UnreadableResponse()
  return { code: status, description: statusDescription ?? undefined }
}

function refusalOfError(error: unknown): Refusal {
  if (error === NO_INTERNET_ERROR) return { code: PaymentErrorCode.Offline }
  if (error instanceof DoneEarlierError) return { code: PaymentErrorCode.DoneEarlier }
  const data = error instanceof RequestError ? (error.response?.data as PaidResponse | undefined) : undefined
  return { code: data?.status, description: data?.statusDescription ?? undefined }
}
