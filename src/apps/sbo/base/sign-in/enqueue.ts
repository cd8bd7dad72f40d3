let last: Promise<unknown> = Promise.resolve()

/** Runs everything that reads or changes the stored sign-in one after the other. Nested calls would wait forever. */
export function enqueue<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work)
  last = result.catch(() => undefined)
  return result
}
