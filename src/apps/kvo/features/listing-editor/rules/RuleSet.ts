import type { ListingRecord } from '../record/ListingRecord'
import type { SerializerType } from '../record/SerializerType'
import type { FieldTypes } from './FieldTypes'
import type { FieldType, ReferenceDataCodeType, TypeOfAttributes } from './kinds'

export interface RuleAction {
  type?: FieldType
  value?: unknown
  /** The names of other fields that it changes; "self" is the field itself. */
  fields?: string[]
}

export interface AttributeRule {
  /** The path of a value in the record. */
  field?: string
  is: TypeOfAttributes
  value?: unknown
  /** What happens when the condition does not hold. */
  onAction?: RuleAction
  /** What happens when it does; without it, the field is shown. */
  onSuccess?: RuleAction
}

interface ErrorMessage {
  /** "{0}" stands for the field's label, "{1}" for the rule's value. */
  en?: string
  th?: string
  /** "price" writes the value with separators. */
  type?: string
}

export interface ValidationRule {
  is?: string
  should?: string
  field?: string
  value?: unknown
  onAction?: RuleAction & { errorMessage?: ErrorMessage }
  onSuccess?: RuleAction
}

export interface FieldRule {
  /** By this, others find the field, and its errors. */
  name: string
  type: FieldTypes
  label?: string
  infoText?: string
  footerInfoText?: string
  placeHolderText?: string
  customDescription?: string
  /** Written into the record when that holds nothing. Never for a field in which 0 or false means something. */
  defaultValue?: unknown
  serializer?: { name: SerializerType; field: string }
  /** Names of the rule set’s checks, in the order in which they run. */
  validations?: string[]
  attributes?: string[]
  formatter?: string
  referenceDataCode?: string
  referenceDataCodeType?: ReferenceDataCodeType
  /** The path of the value that the options depend on. */
  referenceDataParentCode?: string
  children?: FieldRule[]
}

/** A step’s fields by their tags, in their order. Without any, the step keeps those that it has. */
type FieldTagList = string[] | ((listing: ListingRecord) => string[])

/** All that a market’s form is drawn from. */
export interface RuleSet {
  fieldsMap: Record<string, FieldRule>
  validationMap: Record<string, ValidationRule>
  attributesMap: Record<string, AttributeRule>
  steps: { location: FieldTagList; details: FieldTagList; media: FieldTagList; summary: FieldTagList }
}
