import type { ListingRecord } from '../record/ListingRecord'
import type { SerializerType } from '../record/SerializerType'
import type { FieldTypes } from './FieldTypes'
import type { FieldType, ReferenceDataCodeType, TypeOfAttributes } from './kinds'

export interface RuleAction {
  type?: FieldType
  value?: unknown
  /** Names of the fields that the action changes. "self" is the field with the rule. */
  fields?: string[]
}

export interface AttributeRule {
  /** Path of the value that the condition checks. */
  field?: string
  is: TypeOfAttributes
  value?: unknown
  /** Action to apply if the rule's condition isn't met. */
  onAction?: RuleAction
  /** Action to apply if the rule's condition is met. By default, shows the field. */
  onSuccess?: RuleAction
}

interface ErrorMessage {
  /** Text of the error. "{0}" stands for the field's label, and "{1}" for the rule's value. */
  en?: string
  th?: string
  /** How to format the rule's value in the error message. "price" adds thousands separators. */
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
  /** Unique name, used to look up the field and its errors. */
  name: string
  type: FieldTypes
  label?: string
  infoText?: string
  footerInfoText?: string
  placeHolderText?: string
  customDescription?: string
  /**
   * Written into the listing's record if the value is missing. Don't set a default for fields where 0 or false is an
   * answer, because these values count as missing.
   */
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

/** Tags of a step's fields, in order. If the list is empty, the step keeps its current fields. */
type FieldTagList = string[] | ((listing: ListingRecord) => string[])

/** The fields, checks and steps of a market's form. */
export interface RuleSet {
  fieldsMap: Record<string, FieldRule>
  validationMap: Record<string, ValidationRule>
  attributesMap: Record<string, AttributeRule>
  steps: { location: FieldTagList; details: FieldTagList; media: FieldTagList; summary: FieldTagList }
}
