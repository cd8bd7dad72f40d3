/** Converts a value to text. Some fields have several texts, which are joined. */
export const textOf = (value: unknown): string => (Array.isArray(value) ? value.join('') : String(value ?? ''))

/**
 * Converts a value to a number. The value may be a number, a text, or an object with either as its `value`. Null
 * becomes 0.
 */
export function numberOf(value: unknown, parse: (text: string) => number): number {
  const unwrapped = Array.isArray(value) ? value.map(valueIn).join('') : valueIn(value)
  return typeof unwrapped === 'string' ? parse(unwrapped) : Number(unwrapped)
}

const valueIn = (holder: unknown) => (holder as { value?: unknown } | null)?.value || holder

/** Compares values as texts, because codes may also be numbers. Missing and empty values are the same. */
export const isSame = (value: unknown, other: unknown): boolean => textOf(value) === textOf(other)
