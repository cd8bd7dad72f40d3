import type { ListingRecord } from '../../record/ListingRecord'
import { type FieldType, ValidationCompareType } from '../kinds'
import type { Option } from '../options/ReferenceData'
import type { RuledEditor } from '../RuledForm'
import type { ValidationRule } from '../RuleSet'

/** Result of a remote check. */
export interface CheckResult {
  isValid: boolean
  /** Replaces the rule's message. */
  message?: { en: string; th: string }
  /** Whether the server couldn't be reached. The next save checks the value again. */
  hasNoResponse?: boolean
  /**
   * Applies changes that follow from the result, such as a new position. Called again when the agent returns to this
   * value.
   */
  apply?: (editor: RuledEditor) => void
}

/** Applies an action, such as hiding, to the fields with these names. "self" is the field being validated. */
export type FieldAction = (action: FieldType, names: string[], value: unknown) => void

export abstract class Validation {
  readonly field?: string
  readonly is?: string
  readonly value?: unknown
  readonly onAction?: ValidationRule['onAction']
  readonly onSuccess?: ValidationRule['onSuccess']
  readonly compareType?: ValidationCompareType
  /** Whether the check needs a server. If so, it runs once per value, after the agent has stopped typing. */
  readonly isRemote: boolean = false

  constructor(
    rule: ValidationRule,
    readonly validationTag: string
  ) {
    const { field, is, should, value, onAction, onSuccess } = rule
    const compareType = is ? ValidationCompareType.Is : should ? ValidationCompareType.Should : undefined
    Object.assign(this, { field, is: is ?? should, value, onAction, onSuccess, compareType })
  }

  /** Returns the value that the error message shows, such as a limit. */
  valueFor(_listing: ListingRecord): unknown {
    return this.value
  }

  /** Returns whether the value is valid. Checks on the server return a promise, which never rejects. */
  abstract isValid(
    value: unknown,
    listing: ListingRecord,
    options?: readonly Option[],
    act?: FieldAction
  ): boolean | Promise<boolean | CheckResult>
}
