import { type Attempt, settle } from './settle'

/** For callers who hear of failures as errors: what is found done has no answer, and all else is thrown. */
export async function settled<T>(attempt: Attempt<T>): Promise<T | undefined> {
  const result = await settle(attempt)
  if (result.outcome === 'done') return result.answer
  throw result.error ?? new Error('Nobody knows yet what has become of an earlier request')
}
