import { NotDoneError } from './errors'
import { isNotFound } from './isNotFound'
import { mayHaveSucceeded } from './mayHaveSucceeded'
import {
  clearUnconfirmed,
  isRecent,
  loadUnconfirmed,
  storeUnconfirmed,
  type UnconfirmedChange
} from './unconfirmedChanges'

/** The outcome of a request that changes something. */
export type ChangeResult<T> =
  /** `answer` is missing if the response was lost, but the change was found. */
  | { outcome: 'done'; response?: T }
  | { outcome: 'refused'; error: unknown }
  /** The service may still be working on the change. Must never be shown as a failure. */
  | { outcome: 'unknown'; error?: unknown }

/**
 * Whether the change was found. Undefined if unknown, and "earlier" if an earlier change with the same name was found
 * instead.
 */
export type Found = boolean | 'earlier' | undefined

/** The change wasn't sent, since an earlier one has just been found. */
export class DoneEarlierError extends NotDoneError {}

export interface Attempt<T, B = unknown> {
  /** Reads the current state before the change is sent. If `prepare` throws, nothing is sent. */
  prepare?: () => Promise<B>
  send: () => Promise<T>
  /**
   * Reads the state again and resolves to whether the change is there. `before` is what `prepare` read before the first
   * attempt.
   */
  isDone?: (before?: B) => Promise<Found>
  /**
   * Identifies a change that must not be made twice, such as "video of listing 5". Leave it out if `send` can be
   * repeated safely.
   */
  once?: string | readonly string[]
  /** Making the change twice does little harm. The next press looks for it first, but can send it again at once. */
  isRepeatable?: boolean
  /** Set this if the change deletes something that may already be gone, for example because of another phone. */
  isDeletion?: boolean
  isOutcomeUnknown?: (error: unknown) => boolean
  /**
   * Resolves when the agent has been told the outcome. Until then, even a finished change is remembered, since an agent
   * who has paid but sees no result presses again.
   */
  outcomeShown?: Promise<unknown>
}

/** The outcome of a change whose response was lost. */
function outcomeOf(found: Found, error?: unknown): ChangeResult<never> {
  if (found === 'earlier') return { outcome: 'refused', error: new DoneEarlierError() }
  return found ? { outcome: 'done' } : { outcome: 'unknown', error }
}

/**
 * Sends a change and resolves to its outcome. If the response is lost, it looks for the change: if it is there, the
 * outcome is "done", otherwise "unknown". A change with `once` is looked for before it is sent again, and isn't sent
 * again for a while, not even after a restart or in another tab.
 */
export async function sendChange<T, B = unknown>(attempt: Attempt<T, B>): Promise<ChangeResult<T>> {
  const { prepare, send, isDone, once = [], isRepeatable, isDeletion, isOutcomeUnknown = mayHaveSucceeded } = attempt
  const { outcomeShown = Promise.resolve() } = attempt
  const names = [once].flat()
  const isNamed = names.length > 0
  const findChange = async (before?: B) => (isDone ? isDone(before).catch(() => undefined) : false)
  const clearStored = (last: UnconfirmedChange) => {
    if (isNamed) void clearUnconfirmed(names, last)
  }

  const stored = isNamed ? await loadUnconfirmed() : undefined
  const earlier = names.flatMap(name => (stored?.get(name) as UnconfirmedChange<B> | undefined) ?? [])
  // Oldest first: the state before the oldest change shows what any of these changes has done.
  earlier.sort((one, other) => one.at - other.at)
  if (earlier.length > 0) {
    const found = await findChange(earlier[0]?.before)
    if (found) void outcomeShown.then(() => clearStored(earlier.at(-1)!))
    const isEarly = !isRepeatable && earlier.some(isRecent)
    if (found !== false || isEarly) return outcomeOf(found)
  }

  const sent: UnconfirmedChange<B> = { at: 0 }
  const sendAndCheck = async (): Promise<ChangeResult<T>> => {
    try {
      return { outcome: 'done', response: await send() }
    } catch (error) {
      // An unknown endpoint also returns a 404, so check whether the deletion has taken effect.
      if (isDeletion && isNotFound(error) && (!isDone || (await findChange(sent.before)) !== false))
        return { outcome: 'done' }
      if (!isOutcomeUnknown(error)) return { outcome: 'refused', error }
      return outcomeOf(await findChange(sent.before), error)
    }
  }
  try {
    // Without `once` and `prepare`, there is nothing to wait for, and the request is sent before the caller's next
    // step, such as a sign-out.
    if (prepare) sent.before = await prepare()
  } catch (error) {
    return { outcome: 'refused', error }
  }
  sent.at = Date.now()
  // Stored before it is sent, since the app may close before the response arrives.
  if (isNamed) void storeUnconfirmed(names, sent)
  const result = await sendAndCheck()
  if (result.outcome === 'refused') clearStored(sent)
  if (result.outcome === 'done') void outcomeShown.then(() => clearStored(sent))
  return result
}
