import { atom, type Getter, type Setter } from 'jotai'

export const createQueue = () => atom<Promise<unknown>>(Promise.resolve())

/** Runs the task after everything before it in the queue. A task must never wait for its own queue. */
export function enqueue<T>(
  get: Getter,
  set: Setter,
  queue: ReturnType<typeof createQueue>,
  task: () => Promise<T>
): Promise<T> {
  const result = get(queue).then(task)
  set(
    queue,
    result.catch(() => undefined)
  )
  return result
}

/** For moves, deletions and new covers, which all affect the cover. */
export const coverQueue = createQueue()
