import { ConnectionError, FailedRequest, NO_INTERNET_ERROR, NotDoneError } from './errors'

/**
 * Whether the phone was already offline before the request. If the connection is lost later, the error has a `cause`.
 */
export const wasNeverSent = (error: unknown): boolean =>
  error === NO_INTERNET_ERROR || (error instanceof ConnectionError && error.cause === undefined)

/**
 * Whether a service may have made a change despite an error: true without a response, or for a status of 500 or above.
 */
export const hasUnknownOutcome = (status: number | undefined): boolean => status === undefined || status >= 500

/** Whether a service may have carried out a failed request. */
export function mayHaveSucceeded(error: unknown): boolean {
  if (wasNeverSent(error) || error instanceof NotDoneError) return false
  return !(error instanceof FailedRequest) || hasUnknownOutcome(error.failedResponse?.status)
}
