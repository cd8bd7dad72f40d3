import { isRecord } from '@platform/isRecord'

// Plain records, whose unchanged parts stay the same objects: readers notice a change by that.

type Branch = Readonly<Record<string, unknown>>

/** The value at a dotted path, if all steps exist. */
export const valueAt = (root: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => (value as Branch | null | undefined)?.[name], root)

/** A copy with this value at the path. Missing records are made; a list loses a place that becomes null. */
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
 * Lays changes over a record, at any depth. Lists take the place of what was there. Null takes a value back to its
 * initial one: a record or a list that the service leaves empty is still read.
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

/** Compares what would be sent: members in their order, without those that are missing. */
export const isDeepEqual = (a: unknown, b: unknown): boolean => a === b || JSON.stringify(a) === JSON.stringify(b)
