const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** Normalizes a value, since services write numbers and empty values in different ways. */
const normalized = (value: unknown) => (value === undefined || value === null || value === false ? '' : String(value))

/** Returns, for each changed value, whether the current record contains the value that was sent. */
function compareChanges(before: unknown, sent: unknown, current: unknown): boolean[] {
  if (!isObject(before) && !isObject(sent))
    return normalized(before) === normalized(sent) ? [] : [normalized(current) === normalized(sent)]
  const [from, to, now] = [before, sent, current].map(record => (isObject(record) ? record : {}))
  return Object.keys({ ...from, ...to }).flatMap(name => compareChanges(from![name], to![name], now![name]))
}

export const hasNoChanges = (before: unknown, sent: unknown): boolean =>
  compareChanges(before, sent, undefined).length === 0

/**
 * Whether a service has accepted a change although its response was lost. `current` is the record as it is now.
 * Services accept a change completely or not at all, so one matching value is enough, even if others are formatted
 * differently.
 */
export function hasAcceptedChange(before: unknown, sent: unknown, current: unknown): boolean {
  const changes = compareChanges(before, sent, current)
  return changes.length === 0 || changes.includes(true)
}
