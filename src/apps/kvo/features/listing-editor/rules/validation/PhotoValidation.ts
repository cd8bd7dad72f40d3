import { Condition } from './Condition'
import { Validation } from './Validation'

/** Requires one or three photos, depending on the condition. */
export class PhotoValidation extends Validation {
  isValid(value: unknown): boolean {
    const photos = [value].flat(2).filter(Boolean)
    return photos.length >= (this.is === Condition.AtLeastThreePhoto ? 3 : 1)
  }
}
