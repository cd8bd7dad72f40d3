import { isRecord } from '@platform/isRecord'
import { hasAcceptedChange, hasNoChanges } from './hasAcceptedChange'
import { isLooselyEqual, mergeChanges } from './mergeChanges'

/** A save of a whole record that hasn't been answered, and may still arrive. */
export interface UnconfirmedSave<R, T = R> {
  /** The service's record before the save. */
  before: R
  sent: R
  /** The same two states in the form: as it was read, and with the agent's changes at that time. */
  read: T
  typed: T
}

/**
 * Call this before saving a whole record, since others may have changed it. Takes over their changes to everything that
 * the agent hasn't edited. `unanswered` contains all saves since the last one that arrived.
 */
export function mergeWithLatest<T>(
  read: T,
  own: T,
  newest: T,
  unanswered: readonly Pick<UnconfirmedSave<unknown, T>, 'read' | 'typed'>[] = []
): T {
  // The newest record may contain changes that the agent has sent and undone since.
  return unanswered.reduce(
    (merged, save) => mergeChanges(arrivedPart(mergeChanges(save.read, save.typed, own), own, newest), own, merged),
    mergeChanges(read, own, newest)
  )
}

/** If a save was to clear a value that is there now, it hasn't arrived, or others have written the value since. */
function arrivedPart<T>(sent: T, own: T, newest: T): T {
  if (isRecord(sent) && isRecord(own) && isRecord(newest)) {
    const names = Object.keys({ ...own, ...sent })
    return Object.fromEntries(names.map(name => [name, arrivedPart(sent[name], own[name], newest[name])])) as T
  }
  return isLooselyEqual(sent, undefined) && !isLooselyEqual(newest, undefined) ? own : sent
}

/**
 * Whether a save without a response has arrived. `found` is the current record. Earlier saves may also arrive late, so
 * the changes that only this save contains have to be there, too.
 */
export function hasArrived<R>(
  before: R,
  sent: R,
  found: R,
  unanswered: readonly Pick<UnconfirmedSave<R>, 'before' | 'sent'>[]
): boolean {
  // If the agent has undone all changes, the record looks the same before any save has arrived.
  if (unanswered.length > 0 && hasNoChanges(before, sent)) return false
  const starts = [before, ...unanswered.map(save => mergeChanges(save.before, save.sent, before))]
  return starts.every(start => hasAcceptedChange(start, sent, found))
}
