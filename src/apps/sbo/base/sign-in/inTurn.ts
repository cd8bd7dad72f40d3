let last: Promise<unknown> = Promise.resolve()

/** Whatever reads or changes the stored sign-in does it after what has begun before. Never call it from within. */
export function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const turn = last.then(work)
  last = turn.catch(() => undefined)
  return turn
}
