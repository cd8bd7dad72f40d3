import { listingsNews } from '@core/host-bridge/hostBridge'
import type { Refusal } from '@core/payments/faults'
import { type Outcome, type PaymentCalls, type SinglePayment, SinglePayments } from '@core/payments/SinglePayments'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { ask } from '../../base/network/ask'
import { isOutcomeUnknown, RequestError } from '../../base/network/RequestError'
import type { AppStore } from '../AppStore'
import { PaymentFault } from './faults'

type ListingId = number | string

interface Charge {
  /** In credits, as the agent was shown it. Where nobody knows the price, nothing is sent. */
  charge: number | null | undefined
}

export interface Payment<T> extends Omit<SinglePayment<T>, 'obstacle' | 'before' | 'isDone'>, Charge {
  isDone?: PaymentCalls<T>['isDone']
  credits: 'ad' | 'prime'
}

/** What the agent had before a payment. */
interface Before {
  balance?: number
  spent: number
  at: number
  /** Tells one kind of payment from another. */
  log?: string
}

/** Credits also change by what the app does not hear of. Nobody is held up for longer by that. */
const longestDoubt = 3600_000

/** Answers of the services for listings and their ad products. */
export interface PaidAnswer {
  status?: number
  statusDescription?: string | null
}

/** The one way in which the app spends the agent's credits. */
export class Payments {
  private readonly single: SinglePayments
  /** What payments read again, one after the other: what is overtaken counts for nothing. */
  private reading: Promise<unknown> = Promise.resolve()
  /** What answers have confirmed since the app began: it says nothing of a payment without one. */
  private readonly spent = { ad: 0, prime: 0 }
  /** Something has been paid since the credits were read. */
  private isSpent = false

  constructor(private readonly stores: AppStore) {
    this.single = new SinglePayments({
      session: () => ({ agentId: stores.auth.data?.user.agentId, turn: stores.auth.turn }),
      ask,
      isInDoubt: isOutcomeUnknown,
      refusalOfError
    })
  }

  /** Pays once, whatever is pressed meanwhile. Afterwards the credits and what was paid for are read again. */
  pay<T>({ charge, credits, send, reread, isDone, onSuccess, ...payment }: Payment<T>): Promise<Outcome> {
    const { log } = payment
    const work = this.single.pay<T, Before>({
      ...payment,
      obstacle: async () => {
        if (this.isSpent) await this.readCredits()
        return this.obstacleTo(charge, credits)
      },
      before: () => ({ balance: this.balance(credits), spent: this.spent[credits], at: Date.now(), log }),
      send: () => {
        this.isSpent = true
        return send()
      },
      reread: () => {
        const reading = this.reading.then(async () => {
          const isRead = await Promise.all([this.readCredits(), reread().catch(() => false)])
          return isRead.every(each => each !== false)
        })
        this.reading = reading
        return reading
      },
      isDone: async before => {
        const isThere = isDone ? await isDone() : false
        if (isThere !== false || !charge || !before || before.log !== log) return isThere
        // What is not there may still have been paid.
        const onOthers = Math.max(0, this.spent[credits] - before.spent)
        const isSpent = before.balance !== undefined && before.balance - onOthers !== this.balance(credits)
        return isSpent && Date.now() - before.at < longestDoubt ? undefined : false
      },
      onSuccess: answer => {
        if (answer) this.spent[credits] += charge ?? 0
        return onSuccess?.(answer)
      }
    })
    return spread(work)
  }

  /** Pays for something that is done to listings, with ad credits. Whoever can read them together again, does. */
  payForListings<T extends PaidAnswer>(
    ids: readonly ListingId[],
    calls: PaymentCalls<T> & Charge & Partial<Pick<Payment<T>, 'reread'>>
  ): Promise<Outcome> {
    return this.pay({
      subjects: ids.map(id => `listing ${id}`),
      credits: 'ad',
      refusalOf: refusalOfListing,
      reread: async () => {
        const isRead = await Promise.all(ids.map(id => this.rereadListing(id)))
        return isRead.every(Boolean)
      },
      ...calls
    })
  }

  /** Does once what costs nothing, such as taking listings off the market. Its `isDone` reads all that it changes. */
  once<T>(work: PaymentCalls<T> & Pick<Payment<T>, 'subjects' | 'refusalOf'>): Promise<Outcome> {
    return spread(
      this.single.pay({ obstacle: async () => undefined, reread: async () => true, isRepeatable: true, ...work })
    )
  }

  /** Reads again what credits are left, also for the headers that show them. Tells whether that worked. */
  async readCredits(): Promise<boolean> {
    const { balanceCredit } = this.stores
    this.isSpent = false
    const isRead = await Promise.all([balanceCredit.getAvailableCredit(), balanceCredit.fetchCreditInfo()])
    const areRead = isRead.every(Boolean)
    this.isSpent ||= !areRead
    return areRead
  }

  private balance(credits: Payment<unknown>['credits']): number | undefined {
    const { balanceCredit } = this.stores
    return credits === 'ad' ? balanceCredit.data : balanceCredit.prime?.amount
  }

  /** What the app itself knows to stand in the way. Where the balance cannot be read, the service decides. */
  private async obstacleTo(
    charge: Charge['charge'],
    credits: Payment<unknown>['credits']
  ): Promise<Refusal | undefined> {
    if (typeof charge !== 'number' || !Number.isFinite(charge)) return { code: PaymentFault.PriceUnknown }
    const { balanceCredit } = this.stores
    const reaches = () => charge <= (this.balance(credits) ?? Number.NEGATIVE_INFINITY)
    if (reaches()) return undefined
    // More may have been bought meanwhile.
    const isRead = await (credits === 'ad' ? balanceCredit.getAvailableCredit() : balanceCredit.fetchCreditInfo())
    return isRead && !reaches() ? { code: PaymentFault.NoCredits } : undefined
  }

  private async rereadListing(id: ListingId): Promise<boolean> {
    const isRead = await Promise.all([
      this.stores.listingPrices.prices(id),
      this.stores.ifAwake('listings')?.reread(id) ?? true
    ])
    return isRead.every(each => each !== false)
  }
}

/** Screens that show listings hear of it, also when nobody knows what has come of it. */
async function spread(work: Promise<Outcome>): Promise<Outcome> {
  const outcome = await work
  if (outcome !== false) listingsNews.next()
  return outcome
}

/** Refusals, too, come as answers without an error. */
export function refusalOfListing(answer: PaidAnswer | null | undefined): Refusal | undefined {
  if (answer?.status === 0 || answer?.status === 200) return undefined
  return { code: answer?.status, description: answer?.statusDescription ?? undefined }
}

function refusalOfError(error: unknown): Refusal {
  if (error === NO_INTERNET_ERROR) return { code: PaymentFault.Offline }
  const data = error instanceof RequestError ? (error.response?.data as PaidAnswer | undefined) : undefined
  return { code: data?.status, description: data?.statusDescription ?? undefined }
}
