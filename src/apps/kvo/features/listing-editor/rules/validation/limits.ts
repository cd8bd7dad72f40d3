import { Validation } from './Validation'
import { numberOf } from './values'

const whole = (text: string) => Number.parseInt(text, 10)

export class ShouldNotBeGreaterThanValidation extends Validation {
  isValid(value: unknown): boolean {
    return value === undefined || numberOf(value, whole) <= whole(String(this.value))
  }
}

export class ShouldNotBeLesserThanValidation extends Validation {
  isValid(value: unknown): boolean {
    return value === undefined || numberOf(value, Number.parseFloat) >= Number.parseFloat(String(this.value))
  }
}
