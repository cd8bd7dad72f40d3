import { ConnectionError, FailedRequest, TimeoutError } from '@core/network/errors'
import { isVerdict } from '@core/network/isVerdict'
import type { Result } from '@core/results/Result'

/** A service that was to judge a text did not. Whatever it said, the text is not at fault. */
export class UncheckedError extends Error {
  override name = 'UncheckedError'
}

/** Whether a check has no verdict, since the service that it asks could not be reached. */
export function isUnreachable(verdict: Result<unknown> | undefined): boolean {
  if (verdict?.status !== 'failure') return false
  const { exception } = verdict
  if (exception instanceof FailedRequest) return !isVerdict(exception)
  return [ConnectionError, TimeoutError, UncheckedError].some(type => exception instanceof type)
}
