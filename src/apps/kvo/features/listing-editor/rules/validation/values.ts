/** Some fields hold several texts. */
export const textOf = (value: unknown): string => (Array.isArray(value) ? value.join('') : String(value ?? ''))

/** Takes a number, its text, or what holds one of these; null is 0. */
export function numberOf(value: unknown, parse: (text: string) => number): number {
  const held = Array.isArray(value) ? value.map(valueIn).join('') : valueIn(value)
  return typeof held === 'string' ? parse(held) : Number(held)
}

const valueIn = (holder: unknown) => (holder as { value?: unknown } | null)?.value || holder

/** Whether both are the same for an agent: codes are texts here and numbers there, and no answer is an empty one. */
export const isSame = (value: unknown, other: unknown): boolean => textOf(value) === textOf(other)
