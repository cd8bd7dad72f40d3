const hasMembers = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** What a service keeps of a value, however it writes a number or leaves something open. */
const said = (value: unknown) => (value === undefined || value === null || value === false ? '' : String(value))

/** Of each value that was to change: whether it reads as it was sent. */
function changesOf(before: unknown, sent: unknown, found: unknown): boolean[] {
  if (!hasMembers(before) && !hasMembers(sent)) return said(before) === said(sent) ? [] : [said(found) === said(sent)]
  const [from, to, now] = [before, sent, found].map(record => (hasMembers(record) ? record : {}))
  return Object.keys({ ...from, ...to }).flatMap(name => changesOf(from![name], to![name], now![name]))
}

/** Whether a service is sent nothing but what it has. */
export const isNothingNew = (before: unknown, sent: unknown): boolean => changesOf(before, sent, undefined).length === 0

/**
 * Whether a service has taken a change that it did not answer: `found` is the record as it reads now. A service takes
 * all of a change or nothing, so one value tells, also where it writes others in its own way.
 */
export function hasTaken(before: unknown, sent: unknown, found: unknown): boolean {
  const changes = changesOf(before, sent, found)
  return changes.length === 0 || changes.includes(true)
}
