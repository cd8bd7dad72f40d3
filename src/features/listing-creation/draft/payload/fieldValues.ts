import { ConstructorMode } from './constants'

type Empty = null | undefined

/**
 * Returns a field's value for the payload, or undefined for a hidden field. Empty values become null in an update, and
 * undefined in a new listing.
 */
export function getFieldValueByMode<T>(
  isVisible: boolean | undefined,
  value: T | Empty,
  mode: ConstructorMode = ConstructorMode.Create
): T | Empty {
  if (!isVisible) return undefined
  if (value !== null && value !== undefined && value !== '') return value
  return mode === ConstructorMode.Update ? null : undefined
}

/** Returns the value as a number, or undefined for a hidden field. With `isZeroForNull`, null becomes 0. */
export function getNumberFieldValue(value: unknown, isVisible?: boolean, isZeroForNull = false): number | undefined {
  if (!isVisible || value === undefined || (value === null && !isZeroForNull)) return undefined
  const number = Number(value)
  return Number.isNaN(number) ? undefined : number
}
