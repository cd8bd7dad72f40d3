import { NotDoneError } from '../network/errors'
import { isDefinitiveFailure } from '../network/isDefinitiveFailure'
import { type Found, sendChange } from '../network/sendChange'
import { PaymentErrorCode, type Refusal } from './faults'

/** Whether the payment succeeded. Undefined if unknown. */
export type Outcome = boolean | undefined

/** The request that pays, and its callbacks. */
export interface PaymentCalls<T> {
  /** Sends only the request that pays. */
  send: () => Promise<T>
  /** Covers the app with the global loader until the outcome is known. */
  showsLoader?: boolean
  /** Log message for a failure, such as "Error while booking slot". */
  log?: string
  /** After a lost response, reads whether the purchase is there now. Leave it out if the response itself is needed. */
  isDone?: () => Promise<Found>
  /** `response` is missing if the response was lost, but `isDone` has found the purchase. */
  onSuccess?: (response?: T) => unknown
  /** Also called if the response was lost: see `PaymentErrorCode.OutcomeUnknown`. */
  onFailure?: (refusal: Refusal, error?: unknown) => unknown
  /**
   * Resolves when the agent sees the outcome. Needed if that is later than `onSuccess` and `onFailure`, for example
   * with many payments at once. Until then, a finished payment is remembered: an agent who orders again after a
   * sign-out or a restart is told that it is done.
   */
  outcomeShown?: Promise<unknown>
}

export interface SinglePayment<T, B = unknown> extends Omit<PaymentCalls<T>, 'isDone'> {
  /** What the payment is for, such as "slot CONDO 1001". */
  subjects: readonly string[]
  /** What is bought for the subjects. Each product is a separate order. */
  product?: string
  /** Resolves to a reason why the payment can't be sent, if the app already knows one. */
  obstacle: () => Promise<Refusal | undefined>
  /** Returns the state before the first attempt, with which `isDone` compares. */
  before?: () => B
  isDone?: (before?: B) => Promise<Found>
  /** Returns why a response isn't a success, or undefined if it is one. */
  refusalOf: (response: T) => Refusal | undefined
  /** Reloads everything that the payment may have changed. Resolves to whether all of it could be read. */
  reread: () => Promise<boolean>
  /** The change costs nothing, and making it twice has no further effect, so it may be sent again at once. */
  isRepeatable?: boolean
}

/** The payment's response can't be read. Whether something was paid has to be looked up. */
export class UnreadableResponse extends Error {
  override message = 'The response to a payment cannot be read'
}

/** Nothing was paid: the app knew of an obstacle, the service refused, or the agent has signed out. */
class NothingPaid extends NotDoneError {
  constructor(readonly refusal: Refusal | undefined) {
    super('Nothing was paid')
  }
}

/** Looks for a purchase after a lost response. Undefined if not everything could be read. */
async function lookUp<T, B>({ reread, isDone, isRepeatable }: SinglePayment<T, B>, before?: B): Promise<Found> {
  const isReloaded = await reread()
  const isThere = isDone ? await isDone(before) : false
  // A repeatable change doesn't have to wait until the outcome is known.
  if (isRepeatable) return isThere ?? false
  return isThere === true || isReloaded ? isThere : undefined
}

/**
 * Returns the names under which free changes are remembered, so that finishing one doesn't clear an open payment.
 * Without `before`, a change can't be told apart from its opposite, such as switching a renewal on and off again, so it
 * is always sent.
 */
const namesOfFreeChange = <T, B>({ before }: SinglePayment<T, B>, keys: readonly string[]) =>
  before ? keys.map(key => `${key} for nothing`) : []

interface PaymentRequest<T> extends Pick<PaymentCalls<T>, 'send' | 'showsLoader' | 'log'> {
  onSuccess: (response: T) => unknown
  onFailure: (error: unknown) => unknown
}

/** Functions that a flavour provides for payments. */
export interface PaymentHost {
  /** The current session. `signInCount` changes with each sign-in and sign-out. */
  session: () => { agentId: unknown; signInCount: number }
  /** Sends a request, and calls no callbacks once the agent has signed out. */
  request: <T>(question: PaymentRequest<T>) => Promise<unknown>
  /** Whether a failed request may have been carried out; see `mayHaveSucceeded`. */
  isOutcomeUnknown: (error: unknown) => boolean
  refusalOfError: (error: unknown) => Refusal
}

interface Run {
  signInCount: number
  outcome: Promise<Outcome>
}

/** Keeps agents from paying twice when they press twice or a response is lost. */
export class SinglePayments {
  /** Pending payments by subject and product. */
  private readonly running = new Map<string, Run>()

  constructor(private readonly host: PaymentHost) {}

  /**
   * While the outcome is unknown, further presses for the same purchase get the outcome of the first, and send nothing
   * themselves. After a lost response, that takes until the app has looked for the purchase. If it isn't there yet, it
   * may still arrive, so nothing is sent for it again for a while.
   */
  pay<T, B = unknown>(payment: SinglePayment<T, B>): Promise<Outcome> {
    const { agentId, signInCount } = this.host.session()
    const product = payment.product ? ` ${payment.product}` : ''
    const keys = payment.subjects.map(subject => `${agentId} ${subject}${product}`)
    const earlier = keys.map(key => this.running.get(key)).find(Boolean)
    if (earlier?.signInCount === signInCount) return earlier.outcome
    // The callbacks of the first press no longer run, since the agent has signed out and in again.
    if (earlier) return this.reportUnknownOutcome(payment)

    const release = () => {
      for (const key of keys) if (this.running.get(key)?.outcome === outcome) this.running.delete(key)
    }
    const outcome = this.run(payment, keys, release)
    for (const key of keys) this.running.set(key, { signInCount, outcome })
    return outcome
  }

  private async run<T, B>(payment: SinglePayment<T, B>, keys: string[], release: () => void): Promise<Outcome> {
    const { session, request, isOutcomeUnknown, refusalOfError } = this.host
    const { signInCount } = session()
    const isSameAgent = () => signInCount === session().signInCount
    let outcome: Outcome
    let isReloaded = false
    let isUnknown = false
    let markReported = () => {}
    const reported = new Promise<void>(resolve => {
      markReported = resolve
    })

    const findPurchase = async (before?: B) => {
      isReloaded = true
      return isSameAgent() ? lookUp(payment, before) : undefined
    }
    const sendPayment = async (): Promise<{ response?: T; refusal?: Refusal }> => {
      const result = await sendChange<T, B | undefined>({
        prepare: async () => {
          const obstacle = await payment.obstacle()
          // Don't pay for an agent who has signed out in the meantime.
          if (obstacle || !isSameAgent()) throw new NothingPaid(obstacle)
          return payment.before?.()
        },
        send: async () => {
          // Data that was read to find an earlier payment doesn't include the changes of this one.
          isReloaded = false
          const response = await payment.send()
          if (typeof response !== 'object' || !response) throw new UnreadableResponse()
          const refusal = payment.refusalOf(response)
          if (refusal) throw new NothingPaid(refusal)
          return response
        },
        isDone: findPurchase,
        once: payment.isRepeatable ? namesOfFreeChange(payment, keys) : keys,
        outcomeShown: payment.outcomeShown ?? reported,
        isRepeatable: payment.isRepeatable,
        isOutcomeUnknown: error => error instanceof UnreadableResponse || isOutcomeUnknown(error)
      })
      if (result.outcome === 'done') return result
      // A free change may be refused because it is already done, for example on another phone.
      if (payment.isRepeatable && isDefinitiveFailure(result.error) && (await findPurchase().catch(() => false)))
        return {}
      if (result.error instanceof NothingPaid) return { refusal: result.error.refusal }
      if (result.outcome === 'unknown') isUnknown = true
      // A further press has no error of its own while the first outcome is unknown.
      if (!result.error) return { refusal: { code: PaymentErrorCode.OutcomeUnknown } }
      throw result.error
    }
    const fail = (refusal: Refusal, error?: unknown) => {
      markReported()
      if (refusal.code !== PaymentErrorCode.OutcomeUnknown) outcome = false
      return payment.onFailure?.(refusal, error)
    }

    try {
      await request({
        showsLoader: payment.showsLoader,
        log: payment.log,
        send: () => sendPayment().finally(release),
        onSuccess: ({ response, refusal }) => {
          if (refusal) return fail(refusal)
          markReported()
          outcome = true
          return payment.onSuccess?.(response)
        },
        onFailure: error => fail(isUnknown ? { code: PaymentErrorCode.OutcomeUnknown } : refusalOfError(error), error)
      })
    } finally {
      if (!isReloaded && isSameAgent()) void payment.reread()
    }
    return outcome
  }

  private async reportUnknownOutcome({ onFailure }: Pick<SinglePayment<unknown>, 'onFailure'>): Promise<Outcome> {
    await onFailure?.({ code: PaymentErrorCode.OutcomeUnknown })
    return undefined
  }
}
