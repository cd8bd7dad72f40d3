import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { ask } from '../../base/network/ask'
import { isOutcomeUnknown, RequestError } from '../../base/network/RequestError'
import type { AppStore } from '../AppStore'
import { PaymentFault, type Refusal } from './faults'

type ListingId = number | string

interface PaymentCalls<T> {
  /** In credits, as the agent was shown it. Where nobody knows the price, nothing is sent. */
  charge: number | null | undefined
  /** Sends the request that pays, and nothing else. */
  send: () => Promise<T>
  /** Covers the app with the global loader until there is an outcome. */
  isCovering?: boolean
  /** What the log says of a failure, such as "Error while booking slot". */
  log?: string
  onSuccess?: (answer: T) => unknown
  /** Also called when the answer was lost: see `PaymentFault.OutcomeUnknown`. */
  onFailure?: (refusal: Refusal, error?: unknown) => unknown
}

export interface Payment<T> extends PaymentCalls<T> {
  /** What is paid for, as in "slot CONDO 1001". */
  subjects: readonly string[]
  credits: 'ad' | 'prime'
  /** Tells of an answer why it is no success, if it is none. */
  refusalOf: (answer: T) => Refusal | undefined
  /** Reads again what was paid for, if it is still on show. Tells whether that worked. */
  reread: () => Promise<unknown>
}

/** Answers of the services for listings and their ad products. */
export interface PaidAnswer {
  status?: number
  statusDescription?: string | null
}

/** Whether it went through; nothing when nobody knows. */
export type Outcome = boolean | undefined

/** The one way in which the app spends the agent's credits. */
export class Payments {
  /** By what is paid for. */
  private readonly running = new Map<string, { turn: number; outcome: Promise<Outcome>; isTold: boolean }>()
  /** Paid for without an answer, and not read again since. */
  private readonly doubtful = new Set<string>()

  constructor(private readonly stores: AppStore) {}

  /**
   * Pays once: until the outcome is known, another press for the same gets the outcome of the first, and nothing of
   * its own is sent or called. Afterwards the credits and what was paid for are read again.
   */
  pay<T>(payment: Payment<T>): Promise<Outcome> {
    const { auth } = this.stores
    const { turn } = auth
    const keys = payment.subjects.map(subject => `${auth.data?.user.agentId} ${subject}`)
    const earlier = keys.map(key => this.running.get(key)).find(Boolean)
    if (earlier?.turn === turn && !earlier.isTold) return earlier.outcome
    // The callbacks of the first press do not run any more: the agent has signed out and in again since, or has heard
    // that the answer was lost.
    if (earlier) return this.leaveOpen(payment)

    const release = () => {
      for (const key of keys) if (this.running.get(key)?.outcome === outcome) this.running.delete(key)
    }
    const outcome = this.carryOut(payment, keys, release)
    const run = { turn, outcome, isTold: false }
    const end = () => {
      run.isTold = true
    }
    outcome.then(end, end)
    for (const key of keys) this.running.set(key, run)
    return outcome
  }

  /** Pays for something that is done to listings, with ad credits. Whoever can read them together again, does. */
  payForListings<T extends PaidAnswer>(
    ids: readonly ListingId[],
    calls: PaymentCalls<T> & Partial<Pick<Payment<T>, 'reread'>>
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

  /** Reads again what credits are left, also for the headers that show them. Tells whether that worked. */
  async readCredits(): Promise<boolean> {
    const { balanceCredit } = this.stores
    const isRead = await Promise.all([balanceCredit.getAvailableCredit(), balanceCredit.fetchCreditInfo()])
    return isRead.every(Boolean)
  }

  private async carryOut<T>(payment: Payment<T>, keys: string[], release: () => void): Promise<Outcome> {
    const clearDoubt = async () => {
      if (await this.refresh(payment)) for (const key of keys) this.doubtful.delete(key)
      release()
    }
    const { turn } = this.stores.auth
    if (keys.some(key => this.doubtful.has(key))) {
      // The agent has pressed without having seen what became of the last press.
      await clearDoubt()
      return turn === this.stores.auth.turn ? this.leaveOpen(payment) : undefined
    }

    let outcome: Outcome
    let isLost = false
    const refuse = (refusal: Refusal, error?: unknown) => {
      outcome = false
      return payment.onFailure?.(refusal, error)
    }
    try {
      await ask<{ answer?: T; refusal?: Refusal }>({
        isCovering: payment.isCovering,
        log: payment.log,
        send: async () => {
          try {
            const obstacle = await this.obstacleTo(payment)
            // Nobody pays for an agent who has left meanwhile.
            if (obstacle || turn !== this.stores.auth.turn) return { refusal: obstacle }
            const answer = await payment.send()
            if (typeof answer !== 'object' || !answer) {
              isLost = true
              throw new Error('The answer to a payment cannot be read')
            }
            return { answer, refusal: payment.refusalOf(answer) }
          } catch (error) {
            isLost ||= isOutcomeUnknown(error)
            throw error
          } finally {
            if (isLost) for (const key of keys) this.doubtful.add(key)
            else release()
          }
        },
        onSuccess: ({ answer, refusal }) => {
          if (refusal) return refuse(refusal)
          outcome = true
          return payment.onSuccess?.(answer as T)
        },
        onFailure: error =>
          isLost
            ? payment.onFailure?.({ code: PaymentFault.OutcomeUnknown }, error)
            : refuse(refusalOfError(error), error)
      })
    } finally {
      if (turn !== this.stores.auth.turn) release()
      else void (isLost ? clearDoubt() : this.refresh(payment))
    }
    return outcome
  }

  private async leaveOpen<T>({ onFailure }: Payment<T>): Promise<Outcome> {
    await onFailure?.({ code: PaymentFault.OutcomeUnknown })
    return undefined
  }

  /** What the app itself knows to stand in the way. Where the balance cannot be read, the service decides. */
  private async obstacleTo<T>({ charge, credits }: Payment<T>): Promise<Refusal | undefined> {
    if (typeof charge !== 'number' || !Number.isFinite(charge)) return { code: PaymentFault.PriceUnknown }
    const { balanceCredit } = this.stores
    const balance = () => (credits === 'ad' ? balanceCredit.data : balanceCredit.prime?.amount)
    const reaches = () => charge <= (balance() ?? Number.NEGATIVE_INFINITY)
    if (reaches()) return undefined
    // More may have been bought meanwhile.
    const isRead = await (credits === 'ad' ? balanceCredit.getAvailableCredit() : balanceCredit.fetchCreditInfo())
    return isRead && !reaches() ? { code: PaymentFault.NoCredits } : undefined
  }

  /** Reads again what a payment may have changed. Tells whether all of it was read. */
  private async refresh<T>({ reread }: Payment<T>): Promise<boolean> {
    const isRead = await Promise.all([this.readCredits(), reread().catch(() => false)])
    return isRead.every(each => each !== false)
  }

  private async rereadListing(id: ListingId): Promise<boolean> {
    const isRead = await Promise.all([
      this.stores.listingPrices.prices(id),
      this.stores.ifAwake('listings')?.reread(id) ?? true
    ])
    return isRead.every(each => each !== false)
  }
}

/** Refusals, too, come as answers without an error. */
function refusalOfListing(answer: PaidAnswer | null | undefined): Refusal | undefined {
  if (answer?.status === 0 || answer?.status === 200) return undefined
  return { code: answer?.status, description: answer?.statusDescription ?? undefined }
}

function refusalOfError(error: unknown): Refusal {
  if (error === NO_INTERNET_ERROR) return { code: PaymentFault.Offline }
  const data = error instanceof RequestError ? (error.response?.data as PaidAnswer | undefined) : undefined
  return { code: data?.status, description: data?.statusDescription ?? undefined }
}
