import { isEmail } from '@core/forms/isEmail'
import { decodingHtmlEntities } from '../../../../base/formats/decodingHtmlEntities'
import type { ListingRecord } from '../../record/ListingRecord'
import type { Option } from '../options/ReferenceData'
import { Validation } from './Validation'
import { textOf } from './values'

const lengthOf = (value: unknown) => (Array.isArray(value) ? value.length : textOf(value).trim().length)

/** What is missing has no length, so a least length of 1 asks for an answer, unless there is none to choose. */
export class ShouldNotBeLessThanMinLengthValidation extends Validation {
  isValid(value: unknown, _listing: ListingRecord, options?: readonly Option[]): boolean {
    return lengthOf(value) >= Number(this.value) || options?.length === 0
  }
}

/** Counts as the form does: what services write as "&amp;" is one character. */
export class ShouldNotBeGreaterThanMaxLengthValidation extends Validation {
  isValid(value: unknown): boolean {
    return lengthOf(typeof value === 'string' ? decodingHtmlEntities(value) : value) <= Number(this.value)
  }
}

/** The pattern is somewhere in the text, unless that is empty. */
export class RegexValidation extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    return !text || new RegExp(String(this.value), 'u').test(text)
  }
}

/** Addresses with a comma or a line break between them. */
export class EmailsValidation extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    return !text || text.split(/\s*[,\n]\s*/).every(isEmail)
  }
}

export class PostalCodeRegexValidation extends RegexValidation {}

/** The pattern is nowhere in the text: too many marks, for example. */
export class HeadlinePunctuationRegex extends RegexValidation {
  override isValid(value: unknown): boolean {
    return !textOf(value) || !super.isValid(value)
  }
}

/** The pattern is in every word. */
export class HeadlineCapitalRegex extends Validation {
  isValid(value: unknown): boolean {
    const text = textOf(value)
    const pattern = new RegExp(String(this.value))
    return !text || text.split(/\b\W+\b/).every(word => pattern.test(word.replace(/[ ,'\-.!:;&\\/?@%()]/g, '')))
  }
}
