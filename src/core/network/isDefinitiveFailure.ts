import { FailedRequest, type FailedResponse, isBlockPage, NotDoneError } from './errors'
import { isHtmlPage } from './exchange'

/** Statuses about the sign-in, timeouts or rate limits, not about the request itself. */
const unrelatedStatuses = [401, 408, 429]

/**
 * Whether the service has rejected the request itself. A lost connection, or an error of the gateway or the server,
 * says nothing about the request.
 */
export function isDefinitiveFailure(error: unknown): boolean {
  if (error instanceof NotDoneError) return true
  return error instanceof FailedRequest && error.failedResponse !== undefined && isAboutRequest(error.failedResponse)
}

function isAboutRequest(response: FailedResponse): boolean {
  const { status, data } = response
  if (status < 400 || status >= 500 || unrelatedStatuses.includes(status)) return false
  return !isBlockPage(response) && !isHtmlPage(data)
}
