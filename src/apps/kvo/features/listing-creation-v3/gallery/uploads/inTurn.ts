import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { Lcv3Store } from '../../store/Lcv3Store'

/** What is sent next to each section, or of each photo's name or turns, waits for what is under way there. */
type Line = MediaSection | 'cover' | `${'caption' | 'rotate'} ${number}`
const queues = new WeakMap<Lcv3Store, { [L in Line]?: Promise<unknown> }>()

/**
 * Each section has one upload under way at a time. So the places follow each other, and what the service has and the
 * store has not can only be what was sent last.
 */
export function inTurn<T>(line: Line, store: Lcv3Store, run: () => Promise<T>): Promise<T> {
  const running = Promise.resolve(queues.get(store)?.[line]).then(run)
  queues.set(store, { ...queues.get(store), [line]: running.catch(() => undefined) })
  return running
}
