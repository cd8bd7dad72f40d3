import { TimeoutError } from './errors'
import { type Attempt, sendChange } from './sendChange'

/**
 * `sendChange` for callers that expect errors. Resolves to undefined if the response was lost but the change was found, and
 * throws in all other cases. An earlier change whose outcome is unknown counts as a timeout.
 */
export async function sendChangeOrThrow<T>(attempt: Attempt<T>): Promise<T | undefined> {
  const result = await sendChange(attempt)
  if (result.outcome === 'done') return result.response
  throw result.error ?? new TimeoutError()
}
