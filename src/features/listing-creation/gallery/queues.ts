import { singleton } from '@core/container/container'
import { getRootContainerAtom } from '@core/results/rootContainer'
import { type Atom, atom, type Getter } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'

interface Queue {
  last: Promise<unknown>
}

const emptyQueue = (): Queue => ({ last: Promise.resolve() })

export const createQueue = () => atom(emptyQueue)

/** Runs the task after everything before it in the queue. A task must never wait for another task in its own queue. */
export function enqueue<T>(get: Getter, queueAtom: Atom<Queue>, task: () => Promise<T>): Promise<T> {
  const queue = get(queueAtom)
  const result = queue.last.then(task)
  queue.last = result.catch(() => undefined)
  return result
}

/** Cover queues by listing ID. */
@singleton()
class CoverQueues extends Map<string, Queue> {}

/**
 * Queue for moving photos, deleting media and setting the cover. All of these affect the cover. All visits to a listing
 * share the queue, because changes continue after the agent has left, and must not replace newer ones.
 */
export const coverQueue = atom(get => {
  const queues = get(getRootContainerAtom)!.get(CoverQueues)
  const listingId = String(get(draftFieldFamily('listingId')))
  const queue = queues.get(listingId) ?? emptyQueue()
  queues.set(listingId, queue)
  return queue
})
