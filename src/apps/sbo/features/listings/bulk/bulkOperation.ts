import type { ApolloClient } from '@apollo/client'
import type { Outcome } from '@core/payments/SinglePayments'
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

export interface BulkResult {
  listing: Listing
  hasError: boolean
  /** Nobody knows yet whether it was done. */
  isUnknown?: boolean
  errorMessage?: string
}

export interface BulkRun {
  bulkActionCode: number
  listings: readonly Listing[]
  /** Of the featured tier, in days. */
  duration?: number
  client: ApolloClient
  pay: (order: Order, calls: PaymentCalls) => Promise<Outcome>
}

/** The listing with what it costs now. The agent has agreed to what the list said. */
async function getQuotes(client: ApolloClient, listing: Listing): Promise<Listing | string> {
  const variables = { id: listing.id }
  const { data } = await client.query({ query: LISTING_UPGRADE_QUERY, variables, fetchPolicy: 'no-cache' })
  if (!data?.listing) return translate('error_listing_not_found')
  const fresh = { ...listing, upgrade: data.listing.upgrade }
  return reactivationCost([fresh]) === reactivationCost([listing]) ? fresh : translate('error_listing_changed')
}

/** What is sent for one of the listings, or why nothing can be sent. */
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
function reasonOf({ extension }: Listing, message: string, error?: unknown): string {
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = extension ?? {}
  const isUnexplained = toClientError(error).graphQLErrors && message === translate('error_reason_general')
  return isUnexplained && isMigrationUpdateRequired && !isWithinMigrationGracePeriod
    ? translate('grace_after_desc')
    : message
}

async function runOne(
  listing: Listing,
  run: BulkRun,
  wanted: () => Order | string
): Promise<BulkResult | typeof EXPIRY_CUSTOMER> {
  const failure = (errorMessage: string) => ({ listing, hasError: true, errorMessage })
  let result: BulkResult | typeof EXPIRY_CUSTOMER = failure(translate('action_outcome_unknown'))
  try {
    const order = wanted()
    if (typeof order === 'string') return failure(order)
    const outcome = await run.pay(order, {
      onSuccess: () => {
        result = { listing, hasError: false }
      },
      onExpired: () => {
        result = EXPIRY_CUSTOMER
      },
      onFailure: (message, error) => {
        result = failure(reasonOf(listing, message, error))
      }
    })
    // What the callbacks have set, the compiler does not see.
    const told = result as BulkResult | typeof EXPIRY_CUSTOMER
    return outcome === undefined && told !== EXPIRY_CUSTOMER ? { ...told, isUnknown: true } : told
  } catch (error) {
    return VerifyAccountExpired(error) ? EXPIRY_CUSTOMER : failure(ApolloHelper.getErrorMessage(error))
  }
}

/** Does the same to many listings. What becomes of one does not touch the others; the order stays. */
export async function bulkOperation(run: BulkRun) {
  const { turn } = session
  const orders = await fewAtOnce(run.listings, listing =>
    orderFor(listing, run).then(
      order => () => order,
      error => () => {
        throw error
      }
    )
  )
  return fewAtOnce(run.listings, async (listing, index) => {
    // Nothing is sent in the name of whoever signs in next.
    if (turn !== session.turn) return { listing, hasError: true }
    return runOne(listing, run, orders[index]!)
  })
}
