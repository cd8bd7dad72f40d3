import { Condition } from './Condition'
import { Validation } from './Validation'

/** Requires at least one photo, or at least three, depending on the rule. */
export class PhotoValidation extends Validation {
  isValid(value: unknown): boolean {
    const photos = [value].flat(2).filter(Boolean)
    return photos.length >= (this.is === Condition.AtLeastThreePhoto ? 3 : 1)
  }
}
