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
import type { PaymentCalls } from '../../../stores/payments/payForListing'
import { session } from '../../../stores/payments/session'
import { isPremiumTier } from '../actions/actionTable'
import { reactivationCost } from './reactivationCost'

const { bulkOperationType, productCodes, statusCodes } = referenceData

export const EXPIRY_CUSTOMER = 'EXPIRY_CUSTOMER'

/** In ms. Slightly less than the timeout of a request. */
const SILENCE = 29_000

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
  pay: (order: Order, calls: PaymentCalls) => Promise<Outcome>
  /** Resolves when the agent sees the results. Until then, repeating the run charges for no listing twice. */
  told: Promise<unknown>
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

/** Explains a refusal without a reason: after the grace period, the listing lacks required details. */
function explained({ extension }: Listing, message: string, error?: unknown): string {
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = extension ?? {}
  const isUnexplained = toClientError(error).graphQLErrors && message === translate('error_reason_general')
  return isUnexplained && isMigrationUpdateRequired && !isWithinMigrationGracePeriod
    ? translate('grace_after_desc')
    : message
}

const reasonOf = (error: unknown): string =>
  VerifyAccountExpired(error) ? EXPIRY_CUSTOMER : ApolloHelper.getErrorMessage(error)

const failure = (listing: Listing, reason: string): Result =>
  reason === EXPIRY_CUSTOMER ? reason : { listing, hasError: true, errorMessage: reason }

const hasFailed = (result: BulkResult | Order | string) =>
  typeof result === 'string' || ('hasError' in result && result.hasError)

/** Sends an order, and resolves to its result. */
async function carryOut(order: Order, listing: Listing, { pay, told }: BulkRun): Promise<Result> {
  // The result if no callback is called, which happens while another payment for the listing is running.
  const errorMessage = translate('action_outcome_unknown')
  const heard: { result: Result } = { result: { listing, hasError: true, isUnknown: true, errorMessage } }
  const outcome = await pay(order, {
    told,
    onSuccess: () => {
      heard.result = { listing, hasError: false }
    },
    onExpired: () => {
      heard.result = EXPIRY_CUSTOMER
    },
    onFailure: (message, error) => {
      heard.result = failure(listing, explained(listing, message, error))
    }
  })
  const { result } = heard
  return outcome === undefined && result !== EXPIRY_CUSTOMER ? { ...result, isUnknown: true } : result
}

/** Runs the same action on many listings, each on its own. The results are in the order of the listings. */
export async function bulkOperation(run: BulkRun): Promise<Result[]> {
  const { signInCount } = session
  const unsent = translate('error_reason_general')
  let answeredAt = Date.now()
  const isSilent = () => Date.now() - answeredAt >= SILENCE
  const attempt = async <T extends BulkResult | Order | string>(work: () => Promise<T>): Promise<T> => {
    const begin = Date.now()
    const result = await work()
    // A success means that the service has responded, however long all requests took.
    if (!hasFailed(result) || Date.now() - begin < SILENCE) answeredAt = Date.now()
    return result
  }
  /** After a timeout, one listing is tried, and the others wait for it. */
  let trial: Promise<unknown> | undefined
  /** Phones don't notice every lost connection, so don't wait for a timeout with each listing. */
  const unlessSilent = async <T extends BulkResult | Order | string>(
    work: () => Promise<T>,
    instead: T
  ): Promise<T> => {
    if (isSilent() && !trial) {
      const tried = attempt(work)
      trial = tried.then(() => {
        if (!isSilent()) trial = undefined
      })
      return tried
    }
    await trial
    return isSilent() ? instead : attempt(work)
  }
  // No responses arrive while the phone sleeps, so that time doesn't count.
  const returns = AppState.addEventListener('change', state => {
    if (state === 'active') answeredAt = Date.now()
  })

  const orders = await mapInBatches(run.listings, listing =>
    unlessSilent(() => orderFor(listing, run).catch(reasonOf), unsent)
  )
  const results = await mapInBatches(run.listings, async (listing, index) => {
    // Don't send anything in the name of the agent who has signed in meanwhile.
    if (signInCount !== session.signInCount) return { listing, hasError: true }
    const order = orders[index]!
    if (typeof order === 'string') return failure(listing, order)
    const work = () => carryOut(order, listing, run).catch(error => failure(listing, reasonOf(error)))
    return unlessSilent(work, failure(listing, unsent))
  })
  returns.remove()
  return results
}
