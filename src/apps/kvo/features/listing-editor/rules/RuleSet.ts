import type { ListingRecord } from '../record/ListingRecord'
import type { SerializerType } from '../record/SerializerType'
import type { FieldTypes } from './FieldTypes'
import type { FieldType, ReferenceDataCodeType, TypeOfAttributes } from './kinds'

export interface RuleAction {
  type?: FieldType
  value?: unknown
  /** Names of the fields to change. "self" is the field itself. */
  fields?: string[]
}

export interface AttributeRule {
  /** Path of a value in the record. */
  field?: string
  is: TypeOfAttributes
  value?: unknown
  /** Applied if the condition doesn't hold. */
  onAction?: RuleAction
  /** Applied if the condition holds. By default, the field is shown. */
  onSuccess?: RuleAction
}

interface ErrorMessage {
  /** "{0}" stands for the field's label, "{1}" for the rule's value. */
  en?: string
  th?: string
  /** "price" formats the value with separators. */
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
  /** Other code finds the field and its errors by this name. */
  name: string
  type: FieldTypes
  label?: string
  infoText?: string
  footerInfoText?: string
  placeHolderText?: string
  customDescription?: string
  /** Written into the record if that has no value. Don't set it for fields where 0 or false is an answer. */
  defaultValue?: unknown
  serializer?: { name: SerializerType; field: string }
  /** Names of the field's checks, in the order in which they run. */
  validations?: string[]
  attributes?: string[]
  formatter?: string
  referenceDataCode?: string
  referenceDataCodeType?: ReferenceDataCodeType
  /** Path of the value that the options depend on. */
  referenceDataParentCode?: string
  children?: FieldRule[]
}

/** Tags of a step's fields, in order. If there are none, the step keeps its current fields. */
type FieldTagList = string[] | ((listing: ListingRecord) => string[])

/** The fields, checks and steps of a market's form. */
export interface RuleSet {
  fieldsMap: Record<string, FieldRule>
  validationMap: Record<string, ValidationRule>
  attributesMap: Record<string, AttributeRule>
  steps: { location: FieldTagList; details: FieldTagList; media: FieldTagList; summary: FieldTagList }
}
