import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { Lcv3Store } from '../../store/Lcv3Store'

/** One queue for each gallery section, one for the cover, and one for each photo's caption and rotation. */
type Queue = MediaSection | 'cover' | `${'caption' | 'rotate'} ${number}`
const queues = new WeakMap<Lcv3Store, { [L in Queue]?: Promise<unknown> }>()

/**
 * Runs the tasks of a queue one after the other. With one upload at a time in a section, the sort order stays correct,
 * and an unknown item on the server can only be the last upload.
 */
export function enqueue<T>(queue: Queue, store: Lcv3Store, run: () => Promise<T>): Promise<T> {
  const running = Promise.resolve(queues.get(store)?.[queue]).then(run)
  queues.set(store, { ...queues.get(store), [queue]: running.catch(() => undefined) })
  return running
}
