import { isRecord } from '@platform/network/isRecord'

type Branch = Partial<Record<string, unknown>>

/**
 * Whether two values are equal. Missing values equal empty ones, and numbers equal strings, since forms contain
 * strings.
 */
export function isLooselyEqual(one: unknown, other: unknown): boolean {
  if (typeof (one ?? '') !== 'object' && typeof (other ?? '') !== 'object')
    return String(one ?? '') === String(other ?? '')
  const [left, right] = [one ?? {}, other ?? {}] as [Branch, Branch]
  return Object.keys({ ...left, ...right }).every(name => isLooselyEqual(left[name], right[name]))
}

/**
 * Three-way merge: applies the changes between `from` and `to` to `onto`, such as an agent's edits to a record that
 * others have changed in the meantime. Lists are replaced as a whole.
 */
export function mergeChanges<T>(from: T, to: T, onto: T): T {
  if (isLooselyEqual(from, to)) return onto
  if (!isRecord(to) || !isRecord(onto)) return to
  const before: Branch = isRecord(from) ? from : {}
  const names = Object.keys({ ...onto, ...to })
  return Object.fromEntries(names.map(name => [name, mergeChanges(before[name], to[name], onto[name])])) as T
}
