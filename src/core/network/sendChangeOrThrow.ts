import { TimeoutError } from './errors'
import { type Attempt, sendChange } from './sendChange'

/**
 * `sendChange` for callers that expect errors. Resolves to undefined if the response was lost, but the change was made.
 * Throws a `TimeoutError` if it is still unknown whether an earlier attempt was successful.
 */
export async function sendChangeOrThrow<T>(attempt: Attempt<T>): Promise<T | undefined> {
  const result = await sendChange(attempt)
  if (result.outcome === 'done') return result.response
  throw result.error ?? new TimeoutError()
}
