import { ConnectionError, HTTPError, TimeoutError } from '@core/network/errors'
import type { Result } from '@core/results/Result'

/** Whether a check has no verdict, since the service that it asks could not be reached. */
export function isUnreachable(verdict: Result<unknown> | undefined): boolean {
  if (verdict?.status !== 'failure') return false
  const { exception } = verdict
  if (exception instanceof HTTPError) return exception.response.status >= 500
  return exception instanceof ConnectionError || exception instanceof TimeoutError
}
