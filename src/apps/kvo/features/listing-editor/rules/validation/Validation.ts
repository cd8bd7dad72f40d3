import type { ListingRecord } from '../../record/ListingRecord'
import { type FieldType, ValidationCompareType } from '../kinds'
import type { Option } from '../options/ReferenceData'
import type { RuledEditor } from '../RuledForm'
import type { ValidationRule } from '../RuleSet'

/** What a server says of a value. */
export interface CheckAnswer {
  isValid: boolean
  /** Takes the place of the rule's message, this time. */
  message?: { en: string; th: string }
  /** The server could not be asked; the next save asks again. */
  isUnanswered?: boolean
  /** Further changes that follow from the answer. Runs whenever the value becomes that one. */
  apply?: (editor: RuledEditor) => void
}

/** Does something to other fields of the step. */
export type FieldAction = (action: FieldType, names: string[], value: unknown) => void

/** A check of a field's value, as it stands in the record. */
export abstract class Validation {
  readonly field?: string
  readonly is?: string
  readonly value?: unknown
  readonly onAction?: ValidationRule['onAction']
  readonly onSuccess?: ValidationRule['onSuccess']
  readonly compareType?: ValidationCompareType
  /** Asks a server: not at every keystroke, and once for each value. Its `isValid` gives a promise. */
  readonly isRemote: boolean = false

  constructor(
    rule: ValidationRule,
    readonly validationTag: string
  ) {
    const { field, is, should, value, onAction, onSuccess } = rule
    const compareType = is ? ValidationCompareType.Is : should ? ValidationCompareType.Should : undefined
    Object.assign(this, { field, is: is ?? should, value, onAction, onSuccess, compareType })
  }

  /** What the message names as the limit. */
  valueFor(_listing: ListingRecord): unknown {
    return this.value
  }

  /** A remote check never rejects. */
  abstract isValid(
    value: unknown,
    listing: ListingRecord,
    options?: readonly Option[],
    act?: FieldAction
  ): boolean | Promise<boolean | CheckAnswer>
}
