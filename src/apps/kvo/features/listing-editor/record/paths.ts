import type { ListingRecord } from './ListingRecord'

type Branch = Record<string, unknown>

const stepsOf = (path: string) => path.split('.').slice(1)

/** Returns an array with the value at a path such as "$.sizes.floorArea", or an empty one if the path doesn't exist. */
export function readAll(record: ListingRecord, path: string): unknown[] {
  let value: unknown = record
  for (const name of stepsOf(path)) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, name)) return []
    value = (value as Branch)[name]
  }
  return [value]
}

export const read = (record: ListingRecord, path: string): unknown => readAll(record, path)[0]

/** Sets the value at a path, and creates missing objects on the way. Undefined values aren't sent. */
export function write(record: ListingRecord, path: string, value: unknown): void {
  const steps = stepsOf(path)
  const last = steps.pop()
  if (!last) return
  let branch = record as Branch
  for (const [index, name] of steps.entries()) {
    // A numeric name is an array index.
    const isList = /^\d+$/.test(steps[index + 1] ?? last)
    if (typeof branch[name] !== 'object' || branch[name] === null) branch[name] = isList ? [] : {}
    branch = branch[name] as Branch
  }
  branch[last] = value
}

/** Whether there is a value. True for an empty list, but false for 0. */
export const isFilled = (value: unknown): boolean => Boolean(value)
