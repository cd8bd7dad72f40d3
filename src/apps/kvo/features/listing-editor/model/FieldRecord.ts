import { makeObservable, observable } from 'mobx'
import { createRef } from 'react'
import type { Serializer } from '../record/Serializer'
import type { Attribute } from '../rules/attributes/Attribute'
import type { Formatter } from '../rules/options/Formatter'
import type { Option, ReferenceData } from '../rules/options/ReferenceData'
import type { FieldRule } from '../rules/RuleSet'
import type { CheckResult, Validation } from '../rules/validation/Validation'

/** Ref handle of a rendered field. */
interface FieldHandle {
  focus(): void
  /** Measures the field's position within the scroll view `node`. */
  measureLayout?(
    node: unknown,
    onSuccess: (x: number, y: number, width: number, height: number) => void,
    onFailure: () => void
  ): void
}

export type Attributes = Partial<Record<string, Attribute | Attribute[]>>

interface FieldParts {
  tag?: string
  isLast: boolean
  serializer?: Serializer
  validations: Validation[]
  attributes: Attributes
  formatter: Formatter
  referenceData?: ReferenceData
  data?: Option[]
  childrens?: FieldRecord[]
}

/** A field of the form, rendered or not. */
export class FieldRecord {
  /** The value as shown in the form. Checks use the value in the listing instead. */
  value: unknown = undefined
  isVisible = true
  isEditable = true
  data: Option[] | undefined = undefined
  childrens: FieldRecord[] | undefined = undefined
  readonly ref = createRef<FieldHandle>()
  readonly tag?: string
  readonly isLast: boolean
  readonly serializer?: Serializer
  readonly validations: Validation[]
  /** The field's conditions and settings from the rules, by kind. Several of the same kind are in an array. */
  readonly attributes: Attributes
  readonly formatter: Formatter
  readonly referenceData?: ReferenceData

  /** The value that the serializer last read from the listing. Until it changes, the form keeps the agent's input. */
  lastRead: unknown
  /** Results of remote checks, by the check's tag. */
  readonly remoteResults = new Map<string, { value: unknown; result: CheckResult }>()
  readonly runningChecks = new Map<string, { value: unknown; end: Promise<void> }>()
  checkTimer?: ReturnType<typeof setTimeout>

  constructor(
    readonly field: FieldRule,
    parts: FieldParts
  ) {
    this.tag = parts.tag
    this.isLast = parts.isLast
    this.serializer = parts.serializer
    this.validations = parts.validations
    this.attributes = parts.attributes
    this.formatter = parts.formatter
    this.referenceData = parts.referenceData
    this.data = parts.data
    this.childrens = parts.childrens
    makeObservable(this, {
      value: observable.ref,
      isVisible: observable,
      isEditable: observable,
      // Compare by structure, because the addresses of a project are set again after every change.
      data: observable.struct,
      childrens: observable.ref
    })
  }

  /** Name by which other code looks up the field and its error. */
  get name(): string {
    return this.tag ?? this.field.name
  }
}

/** Flattens the fields and their children into one list, parents first. */
export const allOf = (records: readonly FieldRecord[]): FieldRecord[] =>
  records.flatMap(record => [record, ...allOf(record.childrens ?? [])])

export const findRecord = (records: readonly FieldRecord[], name: string): FieldRecord | undefined =>
  allOf(records).find(record => record.name === name)
