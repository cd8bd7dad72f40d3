import { isRecord } from '@platform/network/isRecord'

/** Deeply merges changes into a record. Lists and null replace the old value. */
export function merge<T extends object>(base: T, changes: object): T {
  const result = { ...base } as Record<string, unknown>
  for (const [name, value] of Object.entries(changes)) {
    if (value === undefined) continue
    const old = result[name]
    result[name] = isRecord(old) && isRecord(value) ? merge(old, value) : value
  }
  return result as T
}
