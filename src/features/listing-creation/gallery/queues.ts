import { atom, type Getter, type Setter } from 'jotai'

export const createQueue = () => atom<Promise<unknown>>(Promise.resolve())

/** Runs the task after everything before it in the queue. A task must never wait for another task in its own queue. */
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

/** Queue for moving photos, deleting media and setting the cover. All of these affect the cover. */
export const coverQueue = createQueue()
