import { ConnectionError, HTTPError } from '@core/network/errors'
import { MissingTextError } from './payload/RepositoryHelpers'

/**
 * Whether the service may have done what a failed request asked for. Only an answer is a refusal, and one from a
 * gateway is none: the service behind it may still be at work.
 */
export function mayHaveSucceeded(error: unknown): boolean {
  if (error instanceof HTTPError) return error.response.status === 502 || error.response.status === 504
  // Without a cause it was never sent.
  if (error instanceof ConnectionError) return error.cause !== undefined
  return !(error instanceof MissingTextError)
}
