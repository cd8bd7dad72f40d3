import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import type { Option } from '../options/ReferenceData'
import { propertyOf } from '../propertyOf'
import { Validation } from './Validation'
import { isSame, textOf } from './values'

const GROUP = '$.property.typeGroup'

/**
 * Requires the value to equal that of the field named in the rule. If the rule names no field, compares the value with
 * the rule's fixed value.
 */
export class EqualsValidation extends Validation {
  isValid(value: unknown, listing: ListingRecord): boolean {
    return isSame(value, this.field ? read(listing, this.field) : this.value)
  }
}

export class NotEqualsValidation extends EqualsValidation {
  override isValid(value: unknown, listing: ListingRecord): boolean {
    return !super.isValid(value, listing)
  }
}

/**
 * Requires a field's value to be one of the rule's values. Checks the field being validated, unless the rule names
 * another one.
 */
export class EqualsV2Validation extends Validation {
  isValid(value: unknown, listing: ListingRecord): boolean {
    const found = this.field ? read(listing, this.field) : value
    return [this.value].flat().some(each => isSame(found, each))
  }
}

/**
 * Skips the field's other checks if its value, or that of another field named in the rule, is one of the rule's values.
 * A rule without a value matches an empty field.
 */
export class IgnoreRestValidationIfValidation extends EqualsV2Validation {
  override isValid(value: unknown, listing: ListingRecord): boolean {
    // For a newly chosen project, the record has the property group in `typeCode`. `propertyOf` finds it there, too.
    if (this.field === GROUP) return [this.value].flat().includes(propertyOf(listing).group)
    return super.isValid(value, listing)
  }
}

/**
 * Requires every selected code to be one of the options. Without options, any code is valid, because loading them has
 * failed.
 */
export class ValueInDataValidation extends Validation {
  isValid(value: unknown, _listing: ListingRecord, options: readonly Option[] = []): boolean {
    const codes = [value].flat().filter(each => textOf(each))
    return options.length === 0 || codes.every(code => options.some(option => isSame(option.code, code)))
  }
}
