import { Validation } from './Validation'

/** A missing text has no length. */
export class ShouldNotBeLessThanMinLengthValidation extends Validation {
  isValid(value: unknown): boolean {
    const length = Array.isArray(value) ? value.length : String(value ?? '').trim().length
    return length >= Number(this.value)
  }
}
