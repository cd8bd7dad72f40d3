/*
 * Lays a partial object over a complete one by recursion, copying each level it enters so that
 * neither input is changed.
 */
import { isRecord } from '@platform/network/isRecord'

/**
 * Arrays keep their full type, because they are joined and not merged item by item.
 */
export type DeepPartial<T> = T extends unknown[] ? T : T extends object ? { [K in keyof T]?: DeepPartial<T[K]> } : T

function merge(base: unknown, over: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(over)) return [...base, ...over]
  // A key that is present with the value undefined also lands here and replaces the base value.
  if (!isRecord(base) || !isRecord(over)) return over
  const merged: Record<string, unknown> = { ...base }
  for (const key of Object.keys(over)) merged[key] = Object.hasOwn(base, key) ? merge(base[key], over[key]) : over[key]
  return merged
}

/** Returns a new object. Merges objects deeply, concatenates arrays and replaces everything else. */
export const mergeDeep = <T extends object>(base: T, over: DeepPartial<NoInfer<T>>) => merge(base, over) as T
