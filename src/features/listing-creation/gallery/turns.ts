import { atom, type Getter, type Setter } from 'jotai'

export const createLine = () => atom<Promise<unknown>>(Promise.resolve())

/** Begins the work once what stands in the line before it has ended. Work must not wait for a turn in its own line. */
export function inTurn<T>(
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

/** For moves, deletions and new covers: the cover is the photo in front, and none that is being deleted. */
export const coverLine = createLine()
