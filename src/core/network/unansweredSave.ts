import { isRecord } from '@platform/isRecord'
import { carryOver, isAlike } from './carryOver'
import { hasTaken, isNothingNew } from './hasTaken'

/** A save of a whole record, while nobody knows whether it will arrive. */
export interface UnansweredSave<R, T = R> {
  /** What the service had. */
  before: R
  sent: R
  /** The same in the form: as it was read, and as the agent had changed it by then. */
  read: T
  typed: T
}

/**
 * To be called before a whole record is written: others may have changed it since it was read. Takes over whatever the
 * agent has not changed. `unanswered` holds all saves since the last one that has arrived.
 */
export function takeNewest<T>(
  read: T,
  own: T,
  newest: T,
  unanswered: readonly Pick<UnansweredSave<unknown, T>, 'read' | 'typed'>[] = []
): T {
  // What is there may be what the agent has sent, and taken back since.
  return unanswered.reduce(
    (merged, save) => carryOver(reached(carryOver(save.read, save.typed, own), own, newest), own, merged),
    carryOver(read, own, newest)
  )
}

/** What a save was to empty and is there, it has not reached: others may have written it since. */
function reached<T>(sent: T, own: T, newest: T): T {
  if (isRecord(sent) && isRecord(own) && isRecord(newest)) {
    const names = Object.keys({ ...own, ...sent })
    return Object.fromEntries(names.map(name => [name, reached(sent[name], own[name], newest[name])])) as T
  }
  return isAlike(sent, undefined) && !isAlike(newest, undefined) ? own : sent
}

/**
 * Whether a save without an answer has arrived: `found` is the record as it reads now. Earlier ones may arrive as late as
 * now: then, what is new in this save has to be there, too.
 */
export function hasArrived<R>(
  before: R,
  sent: R,
  found: R,
  unanswered: readonly Pick<UnansweredSave<R>, 'before' | 'sent'>[]
): boolean {
  // What was taken back reads the same as long as nothing has arrived.
  if (unanswered.length > 0 && isNothingNew(before, sent)) return false
  const starts = [before, ...unanswered.map(save => carryOver(save.before, save.sent, before))]
  return starts.every(start => hasTaken(start, sent, found))
}
