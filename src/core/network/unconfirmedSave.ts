import { isRecord } from '@platform/isRecord'
import { hasAcceptedChange, hasNoChanges } from './hasAcceptedChange'
import { isLooselyEqual, mergeChanges } from './mergeChanges'

/** A save of a whole record without a response. It may still arrive. */
export interface UnconfirmedSave<R, T = R> {
  /** The service's record before the save. */
  before: R
  sent: R
  /** The same two states in the form: as it was read, and with the agent's changes at that time. */
  read: T
  typed: T
}

/**
 * Merges the agent's edits into the newest record, which others may have changed. Call this before saving a whole
 * record. `unconfirmed` contains all saves since the last one that arrived.
 */
export function mergeWithLatest<T>(
  read: T,
  edited: T,
  newest: T,
  unconfirmed: readonly Pick<UnconfirmedSave<unknown, T>, 'read' | 'typed'>[] = []
): T {
  // The newest record may contain changes that the agent has sent and undone since.
  return unconfirmed.reduce(
    (merged, save) =>
      mergeChanges(arrivedPart(mergeChanges(save.read, save.typed, edited), edited, newest), edited, merged),
    mergeChanges(read, edited, newest)
  )
}

/** If a save was to clear a value that is there now, it hasn't arrived, or others have written the value since. */
function arrivedPart<T>(sent: T, edited: T, newest: T): T {
  if (isRecord(sent) && isRecord(edited) && isRecord(newest)) {
    const names = Object.keys({ ...edited, ...sent })
    return Object.fromEntries(names.map(name => [name, arrivedPart(sent[name], edited[name], newest[name])])) as T
  }
  return isLooselyEqual(sent, undefined) && !isLooselyEqual(newest, undefined) ? edited : sent
}

/**
 * Whether a save without a response has arrived. `found` is the current record. Earlier saves may also arrive late, so
 * the changes that only this save contains have to be there, too.
 */
export function hasArrived<R>(
  before: R,
  sent: R,
  found: R,
  unconfirmed: readonly Pick<UnconfirmedSave<R>, 'before' | 'sent'>[]
): boolean {
  // If the agent has undone all changes, the record looks the same before any save has arrived.
  if (unconfirmed.length > 0 && hasNoChanges(before, sent)) return false
  const starts = [before, ...unconfirmed.map(save => mergeChanges(save.before, save.sent, before))]
  return starts.every(start => hasAcceptedChange(start, sent, found))
}
