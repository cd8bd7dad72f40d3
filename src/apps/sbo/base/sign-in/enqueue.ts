let last: Promise<unknown> = Promise.resolve()

/**
 * Queues work that reads or changes the stored sign-in, so that it never runs concurrently. Nested calls would
 * deadlock.
 */
export function enqueue<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work)
  last = result.catch(() => undefined)
  return result
}
