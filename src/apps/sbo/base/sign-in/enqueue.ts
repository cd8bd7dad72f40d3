let last: Promise<unknown> = Promise.resolve()

/** Runs everything that reads or changes the stored sign-in one after the other. Nested calls would wait forever. */
export function enqueue<T>(work: () => Promise<T>): Promise<T> {
  const turn = last.then(work)
  last = turn.catch(() => undefined)
  return turn
}
