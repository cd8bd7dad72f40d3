import { atom, type Getter, type Setter } from 'jotai'

export const createLine = () => atom<Promise<unknown>>(Promise.resolve())

/** Starts the work after everything before it in the queue. Never wait for the same queue from within. */
export function enqueue<T>(
  get: Getter,
  set: Setter,
  line: ReturnType<typeof createLine>,
  work: () => Promise<T>
): Promise<T> {
  const turn = get(line).then(work)
  set(
    line,
    turn.catch(() => undefined)
  )
  return turn
}

/** For moves, deletions and new covers, which all affect the cover. */
export const coverLine = createLine()
