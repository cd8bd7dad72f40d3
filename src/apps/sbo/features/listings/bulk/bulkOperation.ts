import type { ApolloClient } from '@apollo/client'
import type { Outcome } from '@core/payments/SinglePayments'
import { AppState } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { toClientError } from '../../../base/graphql/ClientError'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { fewAtOnce } from '../../../base/requests/fewAtOnce'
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

/** In milliseconds; hardly less than the time after which a request is given up. */
const SILENCE = 29_000

export interface BulkResult {
  listing: Listing
  hasError: boolean
  /** Nobody knows yet whether it was done. */
  isUnknown?: boolean
  errorMessage?: string
}

type Result = BulkResult | typeof EXPIRY_CUSTOMER

export interface BulkRun {
  bulkActionCode: number
  listings: readonly Listing[]
  /** Of the featured tier, in days. */
  duration?: number
  client: ApolloClient
  pay: (order: Order, calls: PaymentCalls) => Promise<Outcome>
  /** When the agent sees what has become of them. Until then, whoever repeats the run pays for none again. */
  told: Promise<unknown>
}

/** The listing with what it costs now. The agent has agreed to what the list said. */
async function getQuotes(client: ApolloClient, listing: Listing): Promise<Listing | string> {
  const variables = { id: listing.id }
  const { data } = await client.query({ query: LISTING_UPGRADE_QUERY, variables, fetchPolicy: 'no-cache' })
  if (!data?.listing) return translate('error_listing_not_found')
  const fresh = { ...listing, upgrade: data.listing.upgrade }
  return reactivationCost([fresh]) === reactivationCost([listing]) ? fresh : translate('error_listing_changed')
}

/** What is sent for one of the listings, or the reason why nothing can be sent. */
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
      // Somebody may have bought a higher tier since it was chosen, or taken it offline.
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

/** A refusal without a reason of its own comes from what the listing lacks, once the time to add it is over. */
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

/** Sends the order, and waits for what becomes of it. */
async function carryOut(order: Order, listing: Listing, { pay, told }: BulkRun): Promise<Result> {
  // Nobody calls back while the listing is being paid for elsewhere, perhaps for something else.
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

/** Does the same to many listings. What becomes of one does not touch the others; the order stays. */
export async function bulkOperation(run: BulkRun): Promise<Result[]> {
  const { turn } = session
  const unsent = translate('error_reason_general')
  let answeredAt = Date.now()
  const isSilent = () => Date.now() - answeredAt >= SILENCE
  const attempt = async <T extends BulkResult | Order | string>(work: () => Promise<T>): Promise<T> => {
    const begin = Date.now()
    const result = await work()
    // What succeeds was answered, however long its requests took together.
    if (!hasFailed(result) || Date.now() - begin < SILENCE) answeredAt = Date.now()
    return result
  }
  /** After a silence one listing tries, and the others wait for it. */
  let trial: Promise<unknown> | undefined
  /** Phones do not notice every connection that dies: nobody is to wait for each listing in vain. */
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
  // A phone that has slept has heard nothing meanwhile.
  const returns = AppState.addEventListener('change', state => {
    if (state === 'active') answeredAt = Date.now()
  })

  const orders = await fewAtOnce(run.listings, listing =>
    unlessSilent(() => orderFor(listing, run).catch(reasonOf), unsent)
  )
  const results = await fewAtOnce(run.listings, async (listing, index) => {
    // Nothing is sent in the name of whoever signs in next.
    if (turn !== session.turn) return { listing, hasError: true }
    const order = orders[index]!
    if (typeof order === 'string') return failure(listing, order)
    const work = () => carryOut(order, listing, run).catch(error => failure(listing, reasonOf(error)))
    return unlessSilent(work, failure(listing, unsent))
  })
  returns.remove()
  return results
}
