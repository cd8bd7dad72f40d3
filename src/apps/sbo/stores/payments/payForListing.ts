import type { ApolloClient } from '@apollo/client'
import { wasNeverSent } from '@core/network/mayHaveHappened'
import { DoneEarlier } from '@core/network/settle'
import { PaymentFault } from '@core/payments/faults'
import { type Outcome, SinglePayments } from '@core/payments/SinglePayments'
import { referenceData } from '../../base/codes/referenceData'
import { ApolloHelper } from '../../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../../base/errors/VerifyAccountExpired'
import { toClientError } from '../../base/graphql/ClientError'
import { CrashReporter } from '../../base/services/CrashReporter'
import { translate } from '../../base/texts/translate'
import { LISTING_STATE_QUERY } from '../listings/LISTING_STATE_QUERY'
import type { Listing } from '../listings/Listing'
import { isInDoubt } from './isInDoubt'
import { hasTier, isDone, isFree, type Order, send } from './orders'
import { session } from './session'

export interface PaymentCalls {
  /** Gets the listing as it is now. What fails in it is reported, and is no failure of the payment. */
  onSuccess?: (listing: Listing) => unknown
  /** The agent's subscription is over. Without it, that is said as any other failure. */
  onExpired?: () => void
  /** Shows the message in the place of an alert. A refusal comes with it. */
  onFailure?: (message: string, error?: unknown) => void
}

/** What was sent for a listing, and what the listing was before, until the outcome is known. */
const attempts = new Map<string, { order: Order; before: Listing }>()

const payments = new SinglePayments({
  session: () => ({ ...session }),
  ask: async ({ send: ask, onSuccess, onFailure }) => {
    const { turn } = session
    const tell = await ask().then(
      answer => () => onSuccess(answer),
      error => () => onFailure(error)
    )
    if (turn !== session.turn) return
    try {
      await tell()
    } catch (error) {
      CrashReporter.reportHandledException(error)
    }
  },
  isInDoubt,
  refusalOfError: () => ({})
})

const nameOfStatus = (code: unknown) =>
  Object.entries(referenceData.statusCodes).find(([, each]) => each === code)?.[0] ?? ''

/**
 * The one way in which the app changes a listing, or spends credits on it. Pressed again before the outcome is known, it
 * sends nothing. After a lost answer, or one without the listing, it reads the listing and says what has become of it. As
 * long as that is not known, the next press reads it, too, and does not pay.
 */
export function payForListing(client: ApolloClient, order: Order, calls: PaymentCalls = {}): Promise<Outcome> {
  const { id } = order.input
  // What is free and done meanwhile does not make forget what may still be paid.
  const key = `${session.agentId} ${id} ${isFree(order)}`
  /** As it was read after a lost answer; `null` when it is not there any more. */
  let found: Listing | null | undefined
  let isTold = false

  const read = async () => {
    try {
      const { data } = await client.query({ query: LISTING_STATE_QUERY, variables: { id }, fetchPolicy: 'no-cache' })
      return data?.listing ?? null
    } catch (error) {
      if (toClientError(error).graphQLErrors?.[0]?.errors?.includes('LISTING_NOT_FOUND')) return null
      throw error
    }
  }
  const fail = (message: string, error?: unknown) =>
    calls.onFailure ? calls.onFailure(message, error) : ApolloHelper.handleError(message)

  const messageOfUnknown = () => {
    if (found === null) return translate('error_listing_not_found')
    if (attempts.get(key)?.order.action === 'duplicate') return translate('copy_outcome_unknown')
    return translate(isFree(order) ? 'action_outcome_unknown' : 'payment_outcome_unknown')
  }
  const messageOfEarlier = (earlier: Order) => {
    if (isFree(earlier)) return translate('action_done_earlier')
    const tier = found?.listingProduct?.description ?? ''
    return translate('payment_done_earlier', { tier, status: nameOfStatus(found?.status?.code) })
  }

  return payments.pay<Listing>({
    subjects: [`listing ${id}`],
    obstacle: async () => {
      const before = await read()
      if (!before) return { description: translate('error_listing_not_found') }
      if (hasTier(before, order)) return { description: translate('tier_bought_already') }
      attempts.set(key, { order, before })
      return undefined
    },
    send: async () => (await send(client, order)) as Listing,
    refusalOf: () => undefined,
    reread: async () => {
      if (!isTold) found = await read()
      return true
    },
    isRepeatable: isFree(order),
    isDone: async () => {
      const attempt = attempts.get(key)
      if (!attempt) return false
      const isThere = found ? isDone(attempt.order, attempt.before, found) : attempt.order.action === 'delete'
      return isThere && JSON.stringify(attempt.order) !== JSON.stringify(order) ? 'earlier' : isThere
    },
    onSuccess: answer => {
      isTold = true
      attempts.delete(key)
      return calls.onSuccess?.(answer ?? found ?? order.input)
    },
    onFailure: ({ code, description }, error) => {
      isTold = true
      if (code === PaymentFault.OutcomeUnknown) return fail(messageOfUnknown())
      const earlier = attempts.get(key)?.order
      attempts.delete(key)
      if (earlier && error instanceof DoneEarlier) return fail(messageOfEarlier(earlier))
      if (calls.onExpired && VerifyAccountExpired(error)) return calls.onExpired()
      if (description) return fail(description)
      const reason = wasNeverSent(error) ? translate('error_reason_no_connection') : ApolloHelper.getErrorMessage(error)
      return fail(reason, error)
    }
  })
}
