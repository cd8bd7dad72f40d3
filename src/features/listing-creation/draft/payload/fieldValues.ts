import { ConstructorMode } from './constants'

type Empty = null | undefined

/** What a payload says of a value: nothing where its field is hidden, and null or nothing where it is empty. */
export function getFieldValueByMode<T>(
  isVisible: boolean | undefined,
  value: T | Empty,
  mode: ConstructorMode = ConstructorMode.Create
): T | Empty {
  if (!isVisible) return undefined
  if (value !== null && value !== undefined && value !== '') return value
  return mode === ConstructorMode.Update ? null : undefined
}

/** With `isZeroForNull`, a value that was emptied counts as 0. */
export function getNumberFieldValue(value: unknown, isVisible?: boolean, isZeroForNull = false): number | undefined {
  if (!isVisible || value === undefined || (value === null && !isZeroForNull)) return undefined
  const number = Number(value)
  return Number.isNaN(number) ? undefined : number
}
