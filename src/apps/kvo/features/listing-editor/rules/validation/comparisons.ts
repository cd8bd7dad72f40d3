import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import type { Option } from '../options/ReferenceData'
import { propertyOf } from '../propertyOf'
import { Validation } from './Validation'
import { isSame, textOf } from './values'

const GROUP = '$.property.typeGroup'

/** Compares the value with that of another field if the rule names one, otherwise with the rule's value. */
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

/** Holds if another field's value is one of the rule's values. */
export class EqualsV2Validation extends Validation {
  isValid(value: unknown, listing: ListingRecord): boolean {
    const found = this.field ? read(listing, this.field) : value
    return [this.value].flat().some(each => isSame(found, each))
  }
}

/** Ends the field's checks if it holds. Without a value in the rule, it holds for an empty field. */
export class IgnoreRestValidationIfValidation extends EqualsV2Validation {
  override isValid(value: unknown, listing: ListingRecord): boolean {
    // A newly chosen project has its group in `typeCode`, so compare the normalized group.
    if (this.field === GROUP) return [this.value].flat().includes(propertyOf(listing).group)
    return super.isValid(value, listing)
  }
}

/** Requires every code to be among the options. If there are none, they couldn't be loaded. */
export class ValueInDataValidation extends Validation {
  isValid(value: unknown, _listing: ListingRecord, options: readonly Option[] = []): boolean {
    const codes = [value].flat().filter(each => textOf(each))
    return options.length === 0 || codes.every(code => options.some(option => isSame(option.code, code)))
  }
}
