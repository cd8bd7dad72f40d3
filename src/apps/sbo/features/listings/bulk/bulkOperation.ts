import type { ApolloClient } from '@apollo/client'
import type { Outcome } from '@core/payments/SinglePayments'
import { AppState } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { toClientError } from '../../../base/graphql/ClientError'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { mapInBatches } from '../../../base/requests/mapInBatches'
import { translate } from '../../../base/texts/translate'
import { LISTING_UPGRADE_QUERY } from '../../../stores/listings/LISTING_UPGRADE_QUERY'
import type { Listing } from '../../../stores/listings/Listing'
import type { Order } from '../../../stores/payments/orders'
import type { PaymentCallbacks } from '../../../stores/payments/payForListing'
import { session } from '../../../stores/payments/session'
import { isPremiumTier } from '../actions/actionTable'
import { reactivationCost } from './reactivationCost'

const { bulkOperationType, productCodes, statusCodes } = referenceData

export const EXPIRY_CUSTOMER = 'EXPIRY_CUSTOMER'

/** Time without a response after which the connection counts as lost, in ms. Just below a request's timeout. */
const RESPONSE_TIMEOUT = 29_000

export interface BulkResult {
  listing: Listing
  hasError: boolean
  /** Whether the outcome is unknown, because the service may still carry out the action. */
  isUnknown?: boolean
  errorMessage?: string
}

type Result = BulkResult | typeof EXPIRY_CUSTOMER

export interface BulkRun {
  bulkActionCode: number
  listings: readonly Listing[]
  /** Duration of the featured tier, in days. */
  duration?: number
  client: ApolloClient
  pay: (order: Order, callbacks: PaymentCallbacks) => Promise<Outcome>
  /**
   * Resolves when the agent sees the results. Orders are remembered until then, so that repeating the bulk action
   * doesn't charge for a listing twice.
   */
  whenShown: Promise<unknown>
}

/**
 * Loads the current quotes of a listing. Resolves to an error message if the price differs from the one that the agent
 * has confirmed.
 */
async function getQuotes(client: ApolloClient, listing: Listing): Promise<Listing | string> {
  const variables = { id: listing.id }
  const { data } = await client.query({ query: LISTING_UPGRADE_QUERY, variables, fetchPolicy: 'no-cache' })
  if (!data?.listing) return translate('error_listing_not_found')
  const fresh = { ...listing, upgrade: data.listing.upgrade }
  return reactivationCost([fresh]) === reactivationCost([listing]) ? fresh : translate('error_listing_changed')
}

/** Resolves to the request that runs the action on one listing, or to an error message if the action isn't possible. */
async function orderFor(listing: Listing, { bulkActionCode, duration = 0, client }: BulkRun): Promise<Order | string> {
  const { id } = listing
  switch (bulkActionCode) {
    case bulkOperationType.offline:
      return { action: 'offline', input: { id } }
    case bulkOperationType.delete:
      return { action: 'delete', input: { id } }
    case bulkOperationType.readvertise:
      return { action: 'readvertise', input: { id } }
    case bulkOperationType.extend:
      return { action: 'extend', input: { id } }
    case bulkOperationType.upgrade: {
      // Someone may have bought a higher tier, or taken the listing offline.
      if (isPremiumTier(listing) || listing.status?.code !== statusCodes.online) {
        return translate('error_listing_changed')
      }
      const quoteIds = QuotesHelper.getFeaturedQuoteId(listing, duration)
      if (quoteIds.length === 0) return translate('error_invalid_quote')
      return { action: 'upgrade', productCode: productCodes.featured, input: { id, quoteIds } }
    }
    case bulkOperationType.onlineExpired: {
      const quoted = await getQuotes(client, listing)
      if (typeof quoted === 'string') return quoted
      const quoteIds = QuotesHelper.getQuotesForBulkReactivateExpired(quoted.upgrade)
      if (quoteIds.length === 0) return translate('error_invalid_quote')
      const quotes = { channelCode: listing.channel?.code ?? 0, quoteIds }
      return { action: 'publish', productCode: productCodes.standard, input: { id, quotes } }
    }
  }
  return { action: 'upgrade', input: { id } }
}

/**
 * Returns the error message for a rejected listing. If the listing lacks details that buyers need, and the time to add
 * them is over, the message explains this, because the service gives no reason.
 */
function explainRejection({ extension }: Listing, message: string, error?: unknown): string {
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = extension ?? {}
  const isUnexplained = toClientError(error).graphQLErrors && message === translate('error_reason_general')
  return isUnexplained && isMigrationUpdateRequired && !isWithinMigrationGracePeriod
    ? translate('grace_after_desc')
    : message
}

const errorTextOf = (error: unknown): string =>
  VerifyAccountExpired(error) ? EXPIRY_CUSTOMER : ApolloHelper.getErrorMessage(error)

const failure = (listing: Listing, reason: string): Result =>
  reason === EXPIRY_CUSTOMER ? reason : { listing, hasError: true, errorMessage: reason }

const hasFailed = (result: BulkResult | Order | string) =>
  typeof result === 'string' || ('hasError' in result && result.hasError)

async function sendOrder(order: Order, listing: Listing, { pay, whenShown }: BulkRun): Promise<Result> {
  // Default result, in case `pay` calls no callback because another payment for the listing is running.
  const errorMessage = translate('action_outcome_unknown')
  const reported: { result: Result } = { result: { listing, hasError: true, isUnknown: true, errorMessage } }
  const outcome = await pay(order, {
    whenShown,
    onSuccess: () => {
      reported.result = { listing, hasError: false }
    },
    onExpired: () => {
      reported.result = EXPIRY_CUSTOMER
    },
    onFailure: (message, error) => {
      reported.result = failure(listing, explainRejection(listing, message, error))
    }
  })
  const { result } = reported
  return outcome === undefined && result !== EXPIRY_CUSTOMER ? { ...result, isUnknown: true } : result
}

/** Runs an action on several listings, with one request for each. Returns the results in the listings' sequence. */
export async function bulkOperation(run: BulkRun): Promise<Result[]> {
  const { signInCount } = session
  const notSentText = translate('error_reason_general')
  let lastResponseAt = Date.now()
  const hasTimedOut = () => Date.now() - lastResponseAt >= RESPONSE_TIMEOUT
  const attempt = async <T extends BulkResult | Order | string>(work: () => Promise<T>): Promise<T> => {
    const begin = Date.now()
    const result = await work()
    // An action may need several requests, so a slow success doesn't mean that the connection was lost.
    if (!hasFailed(result) || Date.now() - begin < RESPONSE_TIMEOUT) lastResponseAt = Date.now()
    return result
  }
  /** The first attempt after a timeout. The other listings wait until it shows whether the connection works again. */
  let probe: Promise<unknown> | undefined
  /**
   * Runs `work`, or returns `fallback` if the connection is lost. Phones don't notice every lost connection, so without
   * this check, each listing would wait for its own timeout.
   */
  const unlessTimedOut = async <T extends BulkResult | Order | string>(
    work: () => Promise<T>,
    fallback: T
  ): Promise<T> => {
    if (hasTimedOut() && !probe) {
      const probeResult = attempt(work)
      probe = probeResult.then(() => {
        if (!hasTimedOut()) probe = undefined
      })
      return probeResult
    }
    await probe
    return hasTimedOut() ? fallback : attempt(work)
  }
  // Restart the timeout when the app returns to the foreground, because no responses arrive while the phone sleeps.
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') lastResponseAt = Date.now()
  })

  const orders = await mapInBatches(run.listings, listing =>
    unlessTimedOut(() => orderFor(listing, run).catch(errorTextOf), notSentText)
  )
  const results = await mapInBatches(run.listings, async (listing, index) => {
    // Don't send anything if another agent has signed in meanwhile.
    if (signInCount !== session.signInCount) return { listing, hasError: true }
    const order = orders[index]!
    if (typeof order === 'string') return failure(listing, order)
    const work = () => sendOrder(order, listing, run).catch(error => failure(listing, errorTextOf(error)))
    return unlessTimedOut(work, failure(listing, notSentText))
  })
  subscription.remove()
  return results
}
