import { isRecord } from '@platform/isRecord'

type Branch = Partial<Record<string, unknown>>

/** What is missing is empty, and forms hold numbers as texts. */
export function isAlike(one: unknown, other: unknown): boolean {
  if (typeof (one ?? '') !== 'object' && typeof (other ?? '') !== 'object')
    return String(one ?? '') === String(other ?? '')
  const [left, right] = [one ?? {}, other ?? {}] as [Branch, Branch]
  return Object.keys({ ...left, ...right }).every(name => isAlike(left[name], right[name]))
}

/**
 * Puts what has changed between two states of a record onto a third, such as what an agent has typed onto what others
 * have made of it meanwhile. A list is one value.
 */
export function carryOver<T>(from: T, to: T, onto: T): T {
  if (isAlike(from, to)) return onto
  if (!isRecord(to) || !isRecord(onto)) return to
  const before: Branch = isRecord(from) ? from : {}
  const names = Object.keys({ ...onto, ...to })
  return Object.fromEntries(names.map(name => [name, carryOver(before[name], to[name], onto[name])])) as T
}
