import { ConnectionError, FailedRequest, NO_INTERNET_ERROR, NothingDone } from './errors'

/** The phone was offline from the start: without a cause, nothing has left it. */
export const wasNeverSent = (error: unknown): boolean =>
  error === NO_INTERNET_ERROR || (error instanceof ConnectionError && error.cause === undefined)

/** After an answer of 500 and above, or after none, nobody knows what a service has done. */
export const isDoubtful = (status: number | undefined): boolean => status === undefined || status >= 500

/** Whether a service may have done what a failed request asked for. */
export function mayHaveHappened(error: unknown): boolean {
  if (wasNeverSent(error) || error instanceof NothingDone) return false
  return !(error instanceof FailedRequest) || isDoubtful(error.answer?.status)
}
