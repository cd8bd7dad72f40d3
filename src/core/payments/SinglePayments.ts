import { NotDoneError } from '../network/errors'
import { isDefinitiveFailure } from '../network/isDefinitiveFailure'
import { type Found, sendChange } from '../network/sendChange'
import { PaymentErrorCode, type Refusal } from './faults'

/** Whether the payment succeeded. Undefined if unknown. */
export type Outcome = boolean | undefined

/** A payment request and its callbacks. */
export interface PaymentCalls<T> {
  /** Sends the payment request. Do all other work in the callbacks, since an error here counts as a failed request. */
  send: () => Promise<T>
  /** Covers the app with the global loader until the outcome is known. */
  showsLoader?: boolean
  /** Log message for a failure, such as "Error while booking slot". */
  log?: string
  /**
   * Checks after a lost response whether the purchase was made. Leave this out if the caller needs the response itself.
   */
  isDone?: () => Promise<Found>
  /** `response` is missing if the response was lost, but a check with `isDone` has shown that the purchase was made. */
  onSuccess?: (response?: T) => unknown
  /** Also called if the response was lost: see `PaymentErrorCode.OutcomeUnknown`. */
  onFailure?: (refusal: Refusal, error?: unknown) => unknown
  /**
   * Resolves when the agent has seen the outcome. Set this if the outcome is shown after `onSuccess` or `onFailure`,
   * for example when many payments are sent at once. Until then, the payment is remembered, so that an agent who orders
   * again after a sign-out or a restart doesn't pay twice.
   */
  outcomeShown?: Promise<unknown>
}

export interface SinglePayment<T, B = unknown> extends Omit<PaymentCalls<T>, 'isDone'> {
  /** What the payment is for, such as "slot CONDO 1001". */
  subjects: readonly string[]
  /** Name of the product, such as "readvertise". Payments for different products are separate orders. */
  product?: string
  /** Resolves to a reason why the payment can't be sent, if the app already knows one. */
  obstacle: () => Promise<Refusal | undefined>
  /** Returns the state before the first attempt. `isDone` compares the current state with this. */
  before?: () => B
  isDone?: (before?: B) => Promise<Found>
  /** Returns the reason why the payment was refused, or undefined if it succeeded. */
  refusalOf: (response: T) => Refusal | undefined
  /** Reloads everything that the payment may have changed. Resolves to whether all of it could be read. */
  reread: () => Promise<boolean>
  /** True if the change is free and idempotent. It can then be retried at once, even if its outcome is unknown. */
  isRepeatable?: boolean
}

/** Thrown if the response to a payment can't be read. The app then has to check whether something was paid. */
export class UnreadableResponse extends Error {
  override message = 'The response to a payment cannot be read'
}

/** Thrown if nothing was paid: the payment wasn't possible, the service refused it, or the agent has signed out. */
class NothingPaid extends NotDoneError {
  constructor(readonly refusal: Refusal | undefined) {
    super('Nothing was paid')
  }
}

/**
 * Checks after a lost response whether the purchase was made. Resolves to undefined if not all data could be reloaded.
 */
async function lookUp<T, B>({ reread, isDone, isRepeatable }: SinglePayment<T, B>, before?: B): Promise<Found> {
  const isReloaded = await reread()
  const isThere = isDone ? await isDone(before) : false
  // Treat an unknown outcome as a failure, since an idempotent change can be retried at once.
  if (isRepeatable) return isThere ?? false
  return isThere === true || isReloaded ? isThere : undefined
}

/**
 * Returns the idempotency keys of a change that costs nothing. They differ from the keys of payments, so that a
 * finished free change doesn't clear a pending payment. Without `before`, there is no earlier state to compare with, so
 * returns no keys, and the change is always sent: otherwise, switching a renewal off could be mistaken for a retry of
 * switching it on.
 */
const namesOfFreeChange = <T, B>({ before }: SinglePayment<T, B>, keys: readonly string[]) =>
  before ? keys.map(key => `${key} for nothing`) : []

interface PaymentRequest<T> extends Pick<PaymentCalls<T>, 'send' | 'showsLoader' | 'log'> {
  onSuccess: (response: T) => unknown
  onFailure: (error: unknown) => unknown
}

/** Functions that the Kelvaro or Sembrio app provides for payments. */
export interface PaymentHost {
  /** The current session. `signInCount` changes with each sign-in and sign-out. */
  session: () => { agentId: unknown; signInCount: number }
  /** Sends a request. Its callbacks are skipped if the agent has signed out in the meantime. */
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
  /** Pending payments. The key names the agent, what the payment is for, and the product. */
  private readonly running = new Map<string, Run>()

  constructor(private readonly host: PaymentHost) {}

  /**
   * Sends a payment. Until its outcome is known, further presses for the same purchase send nothing, and get the same
   * outcome. After a lost response, the app first looks for the purchase. If it isn't there, the payment may still
   * arrive, so it isn't sent again for a while.
   */
  pay<T, B = unknown>(payment: SinglePayment<T, B>): Promise<Outcome> {
    const { agentId, signInCount } = this.host.session()
    const product = payment.product ? ` ${payment.product}` : ''
    const keys = payment.subjects.map(subject => `${agentId} ${subject}${product}`)
    const earlier = keys.map(key => this.running.get(key)).find(Boolean)
    if (earlier?.signInCount === signInCount) return earlier.outcome
    // After a new sign-in, the callbacks of the first press no longer run, so report its outcome as unknown here.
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
          // Reload the data again after this payment. The reload that looked for an earlier payment is out of date by
          // then.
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
      // The service may refuse a free change because it has already been made, for example on another phone.
      if (payment.isRepeatable && isDefinitiveFailure(result.error) && (await findPurchase().catch(() => false)))
        return {}
      if (result.error instanceof NothingPaid) return { refusal: result.error.refusal }
      if (result.outcome === 'unknown') isUnknown = true
      // Without an error, this payment wasn't sent, because the outcome of an earlier one is still unknown.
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
