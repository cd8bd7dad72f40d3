import { isEmail } from '@core/forms/isEmail'
import { decodingHtmlEntities } from '../../../../base/formats/decodingHtmlEntities'
import type { ListingRecord } from '../../record/ListingRecord'
import type { Option } from '../options/ReferenceData'
import { Validation } from './Validation'
import { textOf } from './values'

const lengthOf = (value: unknown) => (Array.isArray(value) ? value.length : textOf(value).trim().length)

/** Requires a minimum length, except for fields with an empty list of options, where nothing can be selected. */
export class ShouldNotBeLessThanMinLengthValidation extends Validation {
  isValid(value: unknown, _listing: ListingRecord, options?: readonly Option[]): boolean {
    return lengthOf(value) >= Number(this.value) || options?.length === 0
  }
}

/** Limits the length of a text. Like in the form, an HTML entity such as "&amp;" counts as one character. */
export class ShouldNotBeGreaterThanMaxLengthValidation extends Validation {
  isValid(value: unknown): boolean {
    return lengthOf(typeof value === 'string' ? decodingHtmlEntities(value) : value) <= Number(this.value)
  }
}

/** Requires a match of the rule's regular expression anywhere in the text. Empty texts are valid. */
export class RegexValidation extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    return !text || new RegExp(String(this.value), 'u').test(text)
  }
}

/** Requires email addresses, separated by commas or line breaks. */
export class EmailsValidation extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    return !text || text.split(/\s*[,\n]\s*/).every(isEmail)
  }
}

export class PostalCodeRegexValidation extends RegexValidation {}

/** Rejects texts that match the rule's regular expression, such as those with too many punctuation marks. */
export class HeadlinePunctuationRegex extends RegexValidation {
  override isValid(value: unknown): boolean {
    return !textOf(value) || !super.isValid(value)
  }
}

/** Requires a match of the rule's regular expression in every word. Empty texts are valid. */
export class HeadlineCapitalRegex extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    const pattern = new RegExp(String(this.value))
    return !text || text.split(/\b\W+\b/).every(word => pattern.test(word.replace(/[ ,'\-.!:;&\\/?@%()]/g, '')))
  }
}
