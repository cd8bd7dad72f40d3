import { NothingDone } from './errors'
import { isNotFound } from './isNotFound'
import { mayHaveHappened } from './mayHaveHappened'
import { forgetUnanswered, isRecent, keepUnanswered, recallUnanswered, type Sent } from './unanswered'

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

export interface Attempt<T, B = unknown> {
  /** Reads what is there before anything is sent. Nothing is sent when it throws. */
  prepare?: () => Promise<B>
  send: () => Promise<T>
  /** Reads what is there now, and tells whether the work is done. Gets what `prepare` has read before the first attempt. */
  isDone?: (before?: B) => Promise<Found>
  /** Names what must not be done twice, such as "film abc of listing 5". Without it, `send` does no harm when repeated. */
  once?: string | readonly string[]
  /** Done twice, it does little harm: the next press looks first, but need not wait before it sends again. */
  isRepeatable?: boolean
  /** What it takes away may be gone already, such as by another phone. */
  isDeletion?: boolean
  isInDoubt?: (error: unknown) => boolean
  /** Until then it is remembered, also when it is done: whoever has paid, and does not hear of it, presses again. */
  told?: Promise<unknown>
}

/** What a look shows of a change without an answer. */
function judge(found: Found, error?: unknown): Settled<never> {
  if (found === 'earlier') return { outcome: 'refused', error: new DoneEarlier() }
  return found ? { outcome: 'done' } : { outcome: 'unknown', error }
}

/**
 * Sends a change and tells what became of it. After a doubtful failure it looks: what it finds done is done, and what it
 * finds unchanged is unknown. What is named by `once` is looked for before it is sent again, and not sent again at once,
 * also after a restart or in another tab.
 */
export async function settle<T, B = unknown>(attempt: Attempt<T, B>): Promise<Settled<T>> {
  const { prepare, send, isDone, once = [], isRepeatable, isDeletion, isInDoubt = mayHaveHappened } = attempt
  const { told = Promise.resolve() } = attempt
  const names = [once].flat()
  const isNamed = names.length > 0
  const look = async (before?: B) => (isDone ? isDone(before).catch(() => undefined) : false)
  const forget = (last: Sent) => {
    if (isNamed) void forgetUnanswered(names, last)
  }

  const kept = isNamed ? await recallUnanswered() : undefined
  const earlier = names.flatMap(name => (kept?.get(name) as Sent<B> | undefined) ?? [])
  // What was there before the first of them shows what any has changed.
  earlier.sort((one, other) => one.at - other.at)
  if (earlier.length > 0) {
    const found = await look(earlier[0]?.before)
    if (found) void told.then(() => forget(earlier.at(-1)!))
    const isEarly = !isRepeatable && earlier.some(isRecent)
    if (found !== false || isEarly) return judge(found)
  }

  const sent: Sent<B> = { at: 0 }
  const carryOut = async (): Promise<Settled<T>> => {
    try {
      return { outcome: 'done', answer: await send() }
    } catch (error) {
      // A service that does not know the request answers the same.
      if (isDeletion && isNotFound(error) && (!isDone || (await look(sent.before)) !== false))
        return { outcome: 'done' }
      if (!isInDoubt(error)) return { outcome: 'refused', error }
      return judge(await look(sent.before), error)
    }
  }
  try {
    // Without either wait, a request goes out at once, before whatever the caller does next, such as a sign-out.
    if (prepare) sent.before = await prepare()
  } catch (error) {
    return { outcome: 'refused', error }
  }
  sent.at = Date.now()
  // Before it goes out: the app may end while it is under way.
  if (isNamed) void keepUnanswered(names, sent)
  const settled = await carryOut()
  if (settled.outcome === 'refused') forget(sent)
  if (settled.outcome === 'done') void told.then(() => forget(sent))
  return settled
}
