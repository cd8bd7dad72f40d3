import { carryOver } from './carryOver'

/** A save of a whole record, while nobody knows whether it will arrive. */
export interface UnansweredSave<R, T = R> {
  /** What the service had. */
  before: R
  sent: R
  /** What the agent had typed by then. */
  typed: T
}

/**
 * To be called before a whole record is written: others may have changed it since it was read. Takes over whatever the
 * agent has not changed.
 */
export function takeNewest<T>(read: T, own: T, newest: T, unanswered?: UnansweredSave<unknown, T>): T {
  const merged = carryOver(read, own, newest)
  // What is there may be what the agent has sent, and taken back since.
  return unanswered ? carryOver(unanswered.typed, own, merged) : merged
}

/**
 * What the service may have had when a save came: the record as it was read, or that with an earlier save, which may
 * arrive as late as now. The save itself has arrived when `hasTaken` says so from each of them.
 */
export function possibleStarts<R>(read: R, unanswered?: UnansweredSave<R, unknown>): R[] {
  return unanswered ? [read, carryOver(unanswered.before, unanswered.sent, read)] : [read]
}
