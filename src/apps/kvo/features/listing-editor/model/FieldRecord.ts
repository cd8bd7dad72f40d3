import { makeObservable, observable } from 'mobx'
import { createRef } from 'react'
import type { Serializer } from '../record/Serializer'
import type { Attribute } from '../rules/attributes/Attribute'
import type { Formatter } from '../rules/options/Formatter'
import type { Option, ReferenceData } from '../rules/options/ReferenceData'
import type { FieldRule } from '../rules/RuleSet'
import type { CheckAnswer, Validation } from '../rules/validation/Validation'

/** What others may do with a field that is drawn. */
interface FieldHandle {
  focus(): void
  /** Where it lies in a scroll view, which is given by its node. */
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

/** A field of the form, whether it is drawn or not. */
export class FieldRecord {
  /** As the form shows it. The checks read what stands in the listing. */
  value: unknown = undefined
  isVisible = true
  isEditable = true
  /** The options. */
  data: Option[] | undefined = undefined
  childrens: FieldRecord[] | undefined = undefined
  readonly ref = createRef<FieldHandle>()
  readonly tag?: string
  readonly isLast: boolean
  readonly serializer?: Serializer
  readonly validations: Validation[]
  /** By their kind; several of one kind are a list. */
  readonly attributes: Attributes
  readonly formatter: Formatter
  readonly referenceData?: ReferenceData

  /** What the serializer has read last; the typed value stays until that changes. */
  lastRead: unknown
  /** What servers have said, by the tag of the check. */
  readonly answers = new Map<string, { value: unknown; answer: CheckAnswer }>()
  readonly asked = new Map<string, { value: unknown; end: Promise<void> }>()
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
      // The addresses of a project are put in with every change.
      data: observable.struct,
      childrens: observable.ref
    })
  }

  /** By this name others find the field, and its error. */
  get name(): string {
    return this.tag ?? this.field.name
  }
}

/** The fields with their children, each parent before its own. */
export const allOf = (records: readonly FieldRecord[]): FieldRecord[] =>
  records.flatMap(record => [record, ...allOf(record.childrens ?? [])])

export const findRecord = (records: readonly FieldRecord[], name: string): FieldRecord | undefined =>
  allOf(records).find(record => record.name === name)
