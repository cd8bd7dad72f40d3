import { FailedRequest, NothingDone } from './errors'
import { isVerdict } from './isVerdict'
import { mayHaveHappened } from './mayHaveHappened'

/** What became of a request that changes something. */
export type Settled<T> =
  /** Without the answer when it was lost, and the work was found done. */
  | { outcome: 'done'; answer?: T }
  | { outcome: 'refused'; error: unknown }
  /** Nobody knows: the service may still be at work. Never to be told as a failure. */
  | { outcome: 'unknown'; error?: unknown }

/** Nothing when it cannot be told; "earlier" when something else is done that was sent before under the same name. */
export type Found = boolean | 'earlier' | undefined

/** What was wanted was not sent, since something sent before has just been found done. */
export class DoneEarlier extends NothingDone {}

export interface Attempt<T> {
  send: () => Promise<T>
  /** Reads what is there now, and tells whether the work is done. */
  isDone?: () => Promise<Found>
  /** Names what must not be done twice, such as "film abc of listing 5". Without it, `send` does no harm when repeated. */
  once?: string | readonly string[]
  /** Done twice, it does little harm: the next press looks first, but need not wait before it sends again. */
  isRepeatable?: boolean
  /** What it takes away may be gone already, such as by another phone. */
  isDeletion?: boolean
  isInDoubt?: (error: unknown) => boolean
}

const isGone = (error: unknown) => error instanceof FailedRequest && error.answer?.status === 404 && isVerdict(error)

/** For so long, a service may still carry out what it has not answered. */
const patience = 120_000

export function createSettle() {
  /** When each of them was sent, while nobody knows its outcome. */
  const open = new Map<string, number>()

  return async function settle<T>(attempt: Attempt<T>): Promise<Settled<T>> {
    const { send, isDone, once = [], isRepeatable, isDeletion, isInDoubt = mayHaveHappened } = attempt
    const names = [once].flat()
    const look = async () => (isDone ? isDone().catch(() => undefined) : false)
    const close = () => names.forEach(name => void open.delete(name))

    const earlier = names.flatMap(name => open.get(name) ?? [])
    if (earlier.length > 0) {
      const found = await look()
      const isEarly = !isRepeatable && Date.now() - Math.max(...earlier) < patience
      if (!found && (found === undefined || isEarly)) return { outcome: 'unknown' }
      close()
      if (found === 'earlier') return { outcome: 'refused', error: new DoneEarlier() }
      if (found) return { outcome: 'done' }
    }

    const sentAt = Date.now()
    try {
      return { outcome: 'done', answer: await send() }
    } catch (error) {
      if (isDeletion && isGone(error)) return { outcome: 'done' }
      if (!isInDoubt(error)) return { outcome: 'refused', error }
      if (await look()) return { outcome: 'done' }
      for (const name of names) open.set(name, sentAt)
      return { outcome: 'unknown', error }
    }
  }
}

/**
 * Sends a change and tells what became of it. After a doubtful failure it looks: what it finds done is done, and what it
 * finds unchanged is unknown. What is named by `once` is looked for before it is sent again, and not sent again at once.
 */
export const settle = createSettle()
