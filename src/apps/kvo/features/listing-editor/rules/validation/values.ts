type Holder = { value?: unknown } | null

/** Some fields hold several texts. */
export const textOf = (value: unknown): string => (Array.isArray(value) ? value.join('') : String(value ?? ''))

/** Takes a number, its text, a list, or an object that holds it. */
export function numberOf(value: unknown, parse: (text: string) => number): number {
  const held = Array.isArray(value) ? value.join('') : (value as Holder)?.value || value
  return typeof held === 'string' ? parse(held) : Number(held)
}

/** Whether both are the same for an agent: codes are texts here and numbers there, and no answer is an empty one. */
export const isSame = (value: unknown, other: unknown): boolean => textOf(value) === textOf(other)
