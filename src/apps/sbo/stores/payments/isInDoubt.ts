import { ConnectionError } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'
import { toClientError } from '../../base/graphql/ClientError'

/** The phone was offline, and nothing was sent. */
export const wasNeverSent = (error: unknown): boolean => error instanceof ConnectionError && error.cause === undefined

/** Whether a failed mutation may have been carried out. */
export function isInDoubt(error: unknown): boolean {
  if (wasNeverSent(error)) return false
  const { graphQLErrors, networkError } = toClientError(error)
  // A fault below the operation itself says that it was carried out.
  if (graphQLErrors) {
    return graphQLErrors.some(({ statusCode, path }) => mayHaveHappened(statusCode) || (path?.length ?? 0) > 1)
  }
  // An answer of success that could not be read tells nothing.
  const status = networkError?.statusCode
  return mayHaveHappened(status && status < 400 ? undefined : status)
}
