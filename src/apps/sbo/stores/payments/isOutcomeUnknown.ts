import { NotDoneError } from '@core/network/errors'
import { hasUnknownOutcome, wasNeverSent } from '@core/network/mayHaveSucceeded'
import { toClientError } from '../../base/graphql/ClientError'

/** Returns whether a failed mutation may still have been carried out. */
export function isOutcomeUnknown(error: unknown): boolean {
  if (wasNeverSent(error) || error instanceof NotDoneError) return false
  const { graphQLErrors, networkError } = toClientError(error)
  // An error in a field of the mutation's result means that the mutation itself was carried out.
  if (graphQLErrors) {
    return graphQLErrors.some(({ statusCode, path }) => hasUnknownOutcome(statusCode) || (path?.length ?? 0) > 1)
  }
  // If the response has a success status but can't be read, the outcome is unknown.
  const status = networkError?.statusCode
  return hasUnknownOutcome(status && status < 400 ? undefined : status)
}
