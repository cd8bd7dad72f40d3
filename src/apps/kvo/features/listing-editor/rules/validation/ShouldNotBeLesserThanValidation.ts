import { Validation } from './Validation'

/** Takes a number, its text, a list, or an object that holds it. */
export class ShouldNotBeLesserThanValidation extends Validation {
  isValid(value: unknown): boolean {
    if (value === undefined) return true
    const held = Array.isArray(value) ? value.join('') : (value as { value?: unknown } | null)?.value || value
    const number = typeof held === 'string' ? Number.parseFloat(held) : Number(held)
    return number >= Number.parseFloat(String(this.value))
  }
}
