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

/** How long without a response counts as a timeout, in ms. Slightly less than the timeout of a request. */
const RESPONSE_TIMEOUT = 29_000

export interface BulkResult {
  listing: Listing
  hasError: boolean
  /** Whether the action may still be carried out. */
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
  /** Resolves when the agent sees the results. Until then, repeating the run charges for no listing twice. */
  whenShown: Promise<unknown>
}

/** Loads the current quotes of a listing. Resolves to an error message if the agent has confirmed another price. */
async function getQuotes(client: ApolloClient, listing: Listing): Promise<Listing | string> {
  const variables = { id: listing.id }
  const { data } = await client.query({ query: LISTING_UPGRADE_QUERY, variables, fetchPolicy: 'no-cache' })
  if (!data?.listing) return translate('error_listing_not_found')
  const fresh = { ...listing, upgrade: data.listing.upgrade }
  return reactivationCost([fresh]) === reactivationCost([listing]) ? fresh : translate('error_listing_changed')
}

/** Resolves to the order for one listing, or to the reason why there is none. */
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

/** Explains a rejection without a reason: after the grace period, the listing lacks required details. */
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

/** Sends an order, and resolves to its result. */
async function sendOrder(order: Order, listing: Listing, { pay, whenShown }: BulkRun): Promise<Result> {
  // The result if no callback is called, which happens while another payment for the listing is running.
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

/** Runs the same action on many listings, each on its own. The results are in the order of the listings. */
export async function bulkOperation(run: BulkRun): Promise<Result[]> {
  const { signInCount } = session
  const notSentText = translate('error_reason_general')
  let lastResponseAt = Date.now()
  const hasTimedOut = () => Date.now() - lastResponseAt >= RESPONSE_TIMEOUT
  const attempt = async <T extends BulkResult | Order | string>(work: () => Promise<T>): Promise<T> => {
    const begin = Date.now()
    const result = await work()
    // A success means that the service has responded, however long all requests took.
    if (!hasFailed(result) || Date.now() - begin < RESPONSE_TIMEOUT) lastResponseAt = Date.now()
    return result
  }
  /** After a timeout, one listing is tried, and the others wait for it. */
  let probe: Promise<unknown> | undefined
  /** Phones don't notice every lost connection, so don't wait for a timeout with each listing. */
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
  // No responses arrive while the phone sleeps, so that time doesn't count.
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') lastResponseAt = Date.now()
  })

  const orders = await mapInBatches(run.listings, listing =>
    unlessTimedOut(() => orderFor(listing, run).catch(errorTextOf), notSentText)
  )
  const results = await mapInBatches(run.listings, async (listing, index) => {
    // Another agent has signed in meanwhile. Don't send anything in their name.
    if (signInCount !== session.signInCount) return { listing, hasError: true }
    const order = orders[index]!
    if (typeof order === 'string') return failure(listing, order)
    const work = () => sendOrder(order, listing, run).catch(error => failure(listing, errorTextOf(error)))
    return unlessTimedOut(work, failure(listing, notSentText))
  })
  subscription.remove()
  return results
}
