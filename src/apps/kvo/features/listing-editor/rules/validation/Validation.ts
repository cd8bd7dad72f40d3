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
  /** Makes further changes that follow from the result. Runs whenever the agent returns to the value. */
  apply?: (editor: RuledEditor) => void
}

/** Applies an action to fields of the step. */
export type FieldAction = (action: FieldType, names: string[], value: unknown) => void

/** A check of a field's value in the record. */
export abstract class Validation {
  readonly field?: string
  readonly is?: string
  readonly value?: unknown
  readonly onAction?: ValidationRule['onAction']
  readonly onSuccess?: ValidationRule['onSuccess']
  readonly compareType?: ValidationCompareType
  /** Whether the check needs a server. It then waits for a pause, runs once per value, and returns a promise. */
  readonly isRemote: boolean = false

  constructor(
    rule: ValidationRule,
    readonly validationTag: string
  ) {
    const { field, is, should, value, onAction, onSuccess } = rule
    const compareType = is ? ValidationCompareType.Is : should ? ValidationCompareType.Should : undefined
    Object.assign(this, { field, is: is ?? should, value, onAction, onSuccess, compareType })
  }

  /** Returns the limit that the message shows. */
  valueFor(_listing: ListingRecord): unknown {
    return this.value
  }

  /** Remote checks never reject. */
  abstract isValid(
    value: unknown,
    listing: ListingRecord,
    options?: readonly Option[],
    act?: FieldAction
  ): boolean | Promise<boolean | CheckResult>
}
