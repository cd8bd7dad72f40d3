import { listingsNews } from '@core/host-bridge/hostBridge'
import { DoneEarlier, type Found } from '@core/network/settle'
import { soon } from '@core/network/soon'
import { isRecent } from '@core/network/unanswered'
import type { Refusal } from '@core/payments/faults'
import {
  type Outcome,
  type PaymentCalls,
  type SinglePayment,
  SinglePayments,
  UnreadableAnswer
} from '@core/payments/SinglePayments'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { ask } from '../../base/network/ask'
import { isOutcomeUnknown, RequestError } from '../../base/network/RequestError'
import type { AppStore } from '../AppStore'
import { PaymentFault } from './faults'
import { sumOfCredits } from './getPurschaseBalance'

type ListingId = number | string

/** In milliseconds, after credits that could not be read. */
const secondLook = 5000

interface Charge {
  /** In credits, as the agent was shown it. Where nobody knows the price, nothing is sent. */
  charge: number | null | undefined
}

interface Order<S> {
  /** Tells orders of one product apart; neither their price nor where they came from does. */
  order?: string
  /** Reads what `isDone` compares with, before anything is sent. */
  before?: () => S | Promise<S>
  /** Reads, after a lost answer, whether what was ordered then is there now. */
  isDone?: (before: S) => Promise<Found>
}

export interface Payment<T, S = undefined>
  extends Omit<SinglePayment<T>, 'obstacle' | 'before' | 'isDone'>,
    Order<S>,
    Charge {
  credits: 'ad' | 'prime'
}

/** What the agent had before a payment. */
interface Before<S> {
  balance?: number
  /** By the app since it began. */
  paid: number
  at: number
  order?: string
  state?: S
}

/** Answers of the services for listings and their ad products. */
export interface PaidAnswer {
  status?: number
  /** Of what has begun for many listings. */
  batchId?: string
  statusDescription?: string | null
}

/** The one way in which the app spends the agent's credits. */
export class Payments {
  private readonly single: SinglePayments
  /** What payments read again, one after the other: what is overtaken counts for nothing. */
  private reading: Promise<unknown> = Promise.resolve()
  private readonly begin = Date.now()
  /** Since then. */
  private readonly paid = { ad: 0, prime: 0 }
  /** Something has been paid since the credits were read. */
  private isSpent = false
  /** Has been asked for, and is yet to be sent. */
  private creditsReading: Promise<boolean> | undefined
  /** The newest one, if it began after the last payment. */
  private newestReading: Promise<boolean> | undefined

  constructor(private readonly stores: AppStore) {
    this.single = new SinglePayments({
      session: () => this.session(),
      ask,
      isInDoubt: isOutcomeUnknown,
      refusalOfError
    })
  }

  /** Pays once, whatever is pressed meanwhile. Afterwards the credits and what was paid for are read again. */
  pay<T, S = undefined>(payment: Payment<T, S>): Promise<Outcome> {
    const { charge, credits, order, before, send, reread, isDone, onSuccess, onFailure, ...others } = payment
    let state: S | undefined
    let haveCreditsChanged = false
    const work = this.single.pay<T, Before<S>>({
      ...others,
      obstacle: async () => {
        const obstacle = await this.obstacleTo(charge, credits)
        if (!obstacle) state = await before?.()
        return obstacle
      },
      before: () => ({ balance: this.balance(credits), paid: this.paid[credits], at: Date.now(), order, state }),
      send: () => {
        this.outdateCredits()
        return send().finally(() => this.outdateCredits())
      },
      reread: () => {
        const reading = this.reading.then(async () => {
          const isRead = await Promise.all([this.readCredits(), reread().catch(() => false)])
          return isRead.every(each => each !== false)
        })
        this.reading = reading
        return reading
      },
      isDone: async earlier => {
        if (!earlier) return false
        const isThere = isDone ? await isDone(earlier.state as S) : false
        if (isThere) return earlier.order === order ? isThere : 'earlier'
        // What was reposted within a day is refused, and takes nothing.
        if (isThere === undefined || !charge || payment.product === 'repost' || isRecent(earlier)) return isThere
        // What is not there may still have been paid: the agent hears of it once, and may press again.
        haveCreditsChanged = this.haveChanged(credits, earlier)
        return haveCreditsChanged && 'earlier'
      },
      onSuccess: answer => {
        this.paid[credits] += charge ?? 0
        return onSuccess?.(answer)
      },
      onFailure: (refusal, error) => {
        if (!(error instanceof DoneEarlier)) return onFailure?.(refusal, error)
        listingsNews.next()
        return onFailure?.(haveCreditsChanged ? { code: PaymentFault.CreditsChanged } : refusal, error)
      }
    })
    return spread(work)
  }

  /** Pays for something that is done to listings, with ad credits. Whoever can read them together again, does. */
  payForListings<T extends PaidAnswer, S = undefined>(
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
        const isRead = await Promise.all(ids.map(id => this.rereadListing(id)))
        return isRead.every(Boolean)
      },
      ...calls
    })
  }

  /** Does once what costs nothing, such as taking listings off the market. Its `isDone` reads all that it changes. */
  once<T>(
    work: PaymentCalls<T> & Pick<Payment<T>, 'subjects' | 'refusalOf'> & Partial<Pick<Payment<T>, 'reread'>>
  ): Promise<Outcome> {
    return spread(
      this.single.pay({ obstacle: async () => undefined, reread: async () => true, isRepeatable: true, ...work })
    )
  }

  /** Reads again what credits are left, also for the headers that show them. Tells whether that worked. */
  readCredits(isSecond = false): Promise<boolean> {
    const { turn } = this.session()
    // Several ask at the moment at which the agent comes back to the app.
    this.creditsReading ??= Promise.resolve().then(async () => {
      const reading = this.creditsReading
      this.creditsReading = undefined
      const { balanceCredit } = this.stores
      const isRead = await Promise.all([balanceCredit.getAvailableCredit(), balanceCredit.fetchCreditInfo()])
      const areRead = isRead.every(Boolean)
      if (reading === this.newestReading) this.isSpent = !areRead
      // Unless it was read meanwhile, what the agent sees may be from before a payment or a purchase.
      const lookAgain = () => this.isSpent && turn === this.session().turn && void this.readCredits(true)
      if (!areRead && !isSecond) setTimeout(lookAgain, secondLook)
      return areRead
    })
    this.newestReading = this.creditsReading
    return this.creditsReading
  }

  private async readNewest(): Promise<boolean> {
    return (await this.newestReading) || this.readCredits()
  }

  /** Whatever was read before, or is being read, does not show what is paid now. */
  private outdateCredits() {
    this.isSpent = true
    this.newestReading = undefined
  }

  private session() {
    const { data, turn } = this.stores.auth
    return { agentId: data?.user.agentId, turn }
  }

  private balance(credits: Payment<unknown>['credits']): number | undefined {
    const { balanceCredit } = this.stores
    return credits === 'ad' ? balanceCredit.data : balanceCredit.prime?.amount
  }

  /** By what the app does not hear of. A balance that is not known equals no other. */
  private haveChanged(credits: Payment<unknown>['credits'], { balance, paid, at }: Before<unknown>): boolean {
    const paidSince = this.paid[credits] - (at < this.begin ? 0 : paid)
    return balance !== sumOfCredits([this.balance(credits) ?? Number.NaN, paidSince])
  }

  /** What the app itself knows to stand in the way. Where the balance cannot be read, the service decides. */
  private async obstacleTo(
    charge: Charge['charge'],
    credits: Payment<unknown>['credits']
  ): Promise<Refusal | undefined> {
    if (typeof charge !== 'number' || !Number.isFinite(charge)) return { code: PaymentFault.PriceUnknown }
    const { balanceCredit } = this.stores
    const reaches = () => charge <= (this.balance(credits) ?? Number.NEGATIVE_INFINITY)
    const read = () => (credits === 'ad' ? balanceCredit.getAvailableCredit() : balanceCredit.fetchCreditInfo())
    const { isSpent } = this
    if (!isSpent && reaches()) return undefined
    // More may have been bought meanwhile.
    const isRead = await soon(isSpent ? this.readNewest() : read())
    return isRead && this.balance(credits) !== undefined && !reaches() ? { code: PaymentFault.NoCredits } : undefined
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
export function refusalOfListing({ status, statusDescription, batchId }: PaidAnswer): Refusal | undefined {
  if (status === 0 || status === 200 || batchId) return undefined
  if (typeof status !== 'number') throw new UnreadableAnswer()
  return { code: status, description: statusDescription ?? undefined }
}

function refusalOfError(error: unknown): Refusal {
  if (error === NO_INTERNET_ERROR) return { code: PaymentFault.Offline }
  if (error instanceof DoneEarlier) return { code: PaymentFault.DoneEarlier }
  const data = error instanceof RequestError ? (error.response?.data as PaidAnswer | undefined) : undefined
  return { code: data?.status, description: data?.statusDescription ?? undefined }
}
