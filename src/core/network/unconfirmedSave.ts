import { isRecord } from '@platform/network/isRecord'
import { hasAcceptedChange, hasNoChanges } from './hasAcceptedChange'
import { isLooselyEqual, mergeChanges } from './mergeChanges'

/** A save of a whole record whose response was lost. The service may still receive the save. */
export interface UnconfirmedSave<R, T = R> {
  /** The service's record before the save. */
  before: R
  sent: R
  /** The form's values: `read` as they were loaded, and `typed` with the agent's edits at the time of the save. */
  read: T
  typed: T
}

/**
 * Merges the agent's edits into the newest record, which others may have changed. Call this before saving a whole
 * record. `unconfirmed` contains all saves since the last one that the service confirmed.
 */
export function mergeWithLatest<T>(
  read: T,
  edited: T,
  newest: T,
  unconfirmed: readonly Pick<UnconfirmedSave<unknown, T>, 'read' | 'typed'>[] = []
): T {
  // An earlier save may have arrived although its response was lost. If the agent has since reverted its changes,
  // revert them in the newest record, too.
  return unconfirmed.reduce(
    (merged, save) =>
      mergeChanges(arrivedPart(mergeChanges(save.read, save.typed, edited), edited, newest), edited, merged),
    mergeChanges(read, edited, newest)
  )
}

/**
 * Returns the record with the changes of an earlier save (`sent`), which the caller reverts to the agent's current
 * values (`edited`). If the save cleared a value, but `newest` has one, returns the current value instead, so that
 * nothing is reverted: the save hasn't arrived, or somebody has entered a new value since.
 */
function arrivedPart<T>(sent: T, edited: T, newest: T): T {
  if (isRecord(sent) && isRecord(edited) && isRecord(newest)) {
    const names = Object.keys({ ...edited, ...sent })
    return Object.fromEntries(names.map(name => [name, arrivedPart(sent[name], edited[name], newest[name])])) as T
  }
  return isLooselyEqual(sent, undefined) && !isLooselyEqual(newest, undefined) ? edited : sent
}

/**
 * Returns whether a save has arrived although its response was lost. `found` is the current record. Also checks the
 * changes that only this save contains, to tell it from the earlier saves in `unconfirmed`.
 */
export function hasArrived<R>(
  before: R,
  sent: R,
  found: R,
  unconfirmed: readonly Pick<UnconfirmedSave<R>, 'before' | 'sent'>[]
): boolean {
  // If this save restores the original record, we can't tell whether all saves have arrived or none. Assume that this
  // one hasn't.
  if (unconfirmed.length > 0 && hasNoChanges(before, sent)) return false
  const starts = [before, ...unconfirmed.map(save => mergeChanges(save.before, save.sent, before))]
  return starts.every(start => hasAcceptedChange(start, sent, found))
}
