import { FailedRequest, type FailedResponse, isBlockPage, NotDoneError } from './errors'
import { isPage } from './exchange'

/** These are about the sign-in, timeouts or rate limits, not about the request itself. */
const unrelatedStatuses = [401, 408, 429]

/**
 * Whether the service has rejected the request itself. Lost connections, gateways and broken services say nothing about
 * it.
 */
export function isDefinitiveFailure(error: unknown): boolean {
  if (error instanceof NotDoneError) return true
  return error instanceof FailedRequest && error.answer !== undefined && isAboutRequest(error.answer)
}

function isAboutRequest(answer: FailedResponse): boolean {
  const { status, data } = answer
  if (status < 400 || status >= 500 || unrelatedStatuses.includes(status)) return false
  return !isBlockPage(answer) && !isPage(data)
}
