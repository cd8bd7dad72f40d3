import type { ListingRecord } from './ListingRecord'

type Branch = Record<string, unknown>

const stepsOf = (path: string) => path.split('.').slice(1)

/** The values at a path such as "$.sizes.floorArea"; none when there is no such member. */
export function readAll(record: ListingRecord, path: string): unknown[] {
  let value: unknown = record
  for (const name of stepsOf(path)) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, name)) return []
    value = (value as Branch)[name]
  }
  return [value]
}

export const read = (record: ListingRecord, path: string): unknown => readAll(record, path)[0]

/** Sets the member, and makes the objects on the way that are missing. Without a value, it is not sent. */
export function write(record: ListingRecord, path: string, value: unknown): void {
  const steps = stepsOf(path)
  const last = steps.pop()
  if (!last) return
  let branch = record as Branch
  for (const [index, name] of steps.entries()) {
    // A number is a place in a list.
    const isList = /^\d+$/.test(steps[index + 1] ?? last)
    if (typeof branch[name] !== 'object' || branch[name] === null) branch[name] = isList ? [] : {}
    branch = branch[name] as Branch
  }
  branch[last] = value
}

/** Whether there is a value; an empty list is one, and 0 is none. */
export const isFilled = (value: unknown): boolean => Boolean(value)
