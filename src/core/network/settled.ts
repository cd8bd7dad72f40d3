import { TimeoutError } from './errors'
import { type Attempt, settle } from './settle'

/**
 * For callers who hear of failures as errors: what is found done has no answer, and all else is thrown. An earlier
 * request of which nobody knows has not been answered in time, either.
 */
export async function settled<T>(attempt: Attempt<T>): Promise<T | undefined> {
  const result = await settle(attempt)
  if (result.outcome === 'done') return result.answer
  throw result.error ?? new TimeoutError()
}
