import { ConnectionError, HTTPError } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'
import { MissingTextError } from './payload/RepositoryHelpers'

/** Whether the service may have done what a failed request asked for. Some are never sent. */
export function mayHaveSucceeded(error: unknown): boolean {
  if (error instanceof HTTPError) return mayHaveHappened(error.response.status)
  // Without a cause it was never sent.
  if (error instanceof ConnectionError) return error.cause !== undefined
  return !(error instanceof MissingTextError)
}
