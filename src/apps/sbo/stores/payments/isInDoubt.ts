import { NothingDone } from '@core/network/errors'
import { isDoubtful, wasNeverSent } from '@core/network/mayHaveHappened'
import { toClientError } from '../../base/graphql/ClientError'

/** Whether a failed mutation may have been carried out. */
export function isInDoubt(error: unknown): boolean {
  if (wasNeverSent(error) || error instanceof NothingDone) return false
  const { graphQLErrors, networkError } = toClientError(error)
  // A fault below the operation itself says that it was carried out.
  if (graphQLErrors) {
    return graphQLErrors.some(({ statusCode, path }) => isDoubtful(statusCode) || (path?.length ?? 0) > 1)
  }
  // An answer of success that could not be read tells nothing.
  const status = networkError?.statusCode
  return isDoubtful(status && status < 400 ? undefined : status)
}
