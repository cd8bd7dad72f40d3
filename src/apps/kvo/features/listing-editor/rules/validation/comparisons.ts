import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import type { Option } from '../options/ReferenceData'
import { propertyOf } from '../propertyOf'
import { Validation } from './Validation'
import { isSame, textOf } from './values'

const GROUP = '$.property.typeGroup'

/** With another value of the listing, if the rule names one. */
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

/** What another field holds is one of the rule's values. */
export class EqualsV2Validation extends Validation {
  isValid(value: unknown, listing: ListingRecord): boolean {
    const found = this.field ? read(listing, this.field) : value
    return [this.value].flat().some(each => isSame(found, each))
  }
}

/** Without a value in the rule, an empty field needs no further check. */
export class IgnoreRestValidationIfValidation extends EqualsV2Validation {
  override isValid(value: unknown, listing: ListingRecord): boolean {
    // A project that was just chosen has its group elsewhere.
    if (this.field === GROUP) return [this.value].flat().includes(propertyOf(listing).group)
    return super.isValid(value, listing)
  }
}

/** Every code is among the options. Without any, they could not be read. */
export class ValueInDataValidation extends Validation {
  isValid(value: unknown, _listing: ListingRecord, options: readonly Option[] = []): boolean {
    const codes = [value].flat().filter(each => textOf(each))
    return options.length === 0 || codes.every(code => options.some(option => isSame(option.code, code)))
  }
}
