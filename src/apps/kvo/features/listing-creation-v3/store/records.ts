import { isRecord } from '@platform/network/isRecord'

// Helpers for immutable records. They keep unchanged parts as the same objects, so that components can detect changes.

type Branch = Readonly<Record<string, unknown>>

/** The value at a dotted path, or undefined if the path doesn't exist. */
export const valueAt = (root: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => (value as Branch | null | undefined)?.[name], root)

/** Returns a copy with this value at the path. Creates missing records on the way. In a list, null removes the item. */
export function withValueAt<T>(root: T, path: string, value: unknown): T {
  return path ? (replace(root, path.split('.'), value) as T) : root
}

function replace(branch: unknown, [name = '', ...rest]: string[], value: unknown): unknown {
  const old = (branch as Branch | null | undefined)?.[name]
  const next = rest.length > 0 ? replace(old, rest, value) : value
  if (Object.is(next, old)) return branch
  if (!Array.isArray(branch)) return { ...(branch as object | null | undefined), [name]: next }
  const place = Number(name)
  return next === null ? branch.toSpliced(place, 1) : Object.assign([...branch], { [place]: next })
}

/**
 * Merges changes into a record at any depth. Arrays are replaced. Null resets a value to its initial one, because other
 * code expects records and arrays even where the service returns null.
 */
export function merge<T>(base: T, changes: object, initial?: unknown): T {
  let result: Branch = base as Branch
  for (const [name, value] of Object.entries(changes)) {
    if (value === undefined) continue
    const old = result[name]
    const first = (initial as Branch | null | undefined)?.[name]
    const next = isRecord(old) && isRecord(value) ? merge(old, value, first) : (value ?? first ?? null)
    if (!Object.is(next, old)) result = { ...result, [name]: next }
  }
  return result as T
}

/** Compares values as JSON: the order of properties matters, and undefined properties are ignored. */
export const isDeepEqual = (a: unknown, b: unknown): boolean => a === b || JSON.stringify(a) === JSON.stringify(b)
