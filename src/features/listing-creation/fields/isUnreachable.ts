import { ConnectionError, FailedRequest, TimeoutError } from '@core/network/errors'
import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import type { Result } from '@core/results/Result'

/** Thrown if the service that checks a value has failed. The value itself may be fine. */
export class UncheckedError extends Error {
  override name = 'UncheckedError'
}

/** Returns whether a check has no result because its service couldn't be reached. */
export function isUnreachable(verdict: Result<unknown> | undefined): boolean {
  if (verdict?.status !== 'failure') return false
  const { exception } = verdict
  if (exception instanceof FailedRequest) return !isDefinitiveFailure(exception)
  return [ConnectionError, TimeoutError, UncheckedError].some(type => exception instanceof type)
}
