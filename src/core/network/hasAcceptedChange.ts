const hasMembers = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** Normalizes a value, since services write numbers and empty values in different ways. */
const normalized = (value: unknown) => (value === undefined || value === null || value === false ? '' : String(value))

/** For each value that was changed: whether it now reads as it was sent. */
function changesOf(before: unknown, sent: unknown, found: unknown): boolean[] {
  if (!hasMembers(before) && !hasMembers(sent))
    return normalized(before) === normalized(sent) ? [] : [normalized(found) === normalized(sent)]
  const [from, to, now] = [before, sent, found].map(record => (hasMembers(record) ? record : {}))
  return Object.keys({ ...from, ...to }).flatMap(name => changesOf(from![name], to![name], now![name]))
}

/** Whether a save contains no changes. */
export const hasNoChanges = (before: unknown, sent: unknown): boolean => changesOf(before, sent, undefined).length === 0

/**
 * Whether a service has accepted a change although its response was lost. `found` is the current record. Services
 * accept a change completely or not at all, so one matching value is enough, even if others are formatted differently.
 */
export function hasAcceptedChange(before: unknown, sent: unknown, found: unknown): boolean {
  const changes = changesOf(before, sent, found)
  return changes.length === 0 || changes.includes(true)
}
