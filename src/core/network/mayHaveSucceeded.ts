import { ConnectionError, FailedRequest, NO_INTERNET_ERROR, NotDoneError } from './errors'

/** Whether the phone was already offline. A connection that is lost later has a `cause`. */
export const wasNeverSent = (error: unknown): boolean =>
  error === NO_INTERNET_ERROR || (error instanceof ConnectionError && error.cause === undefined)

/** Without a response, or with a status of 500 or above, the service may or may not have made the change. */
export const hasUnknownOutcome = (status: number | undefined): boolean => status === undefined || status >= 500

/** Whether a service may have carried out a failed request. */
export function mayHaveSucceeded(error: unknown): boolean {
  if (wasNeverSent(error) || error instanceof NotDoneError) return false
  return !(error instanceof FailedRequest) || hasUnknownOutcome(error.failedResponse?.status)
}
