import type { RuleStep } from '@service/listings/applyStep'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath, StorePath } from '../store/paths'
import type { Option } from '../store/ReferenceData'
import type { ModuleName } from '../store/states'
import type {
  ComponentName,
  ConditionName,
  FieldKey,
  OnChangeFunctionName,
  ReferenceMapperName,
  ValidationMapperName
} from './names'

/** Validation rules of a field. `required` and `type` are checked first. */
export interface ValidationRules {
  required?: boolean
  type?: 'string' | 'integer' | 'numeric' | 'number' | 'boolean' | 'array' | 'object'
  min?: number
  max?: number
  regex?: string
  values?: readonly unknown[]
  custom?: readonly CustomRule[]
  /** Minimum number of words, checked by the text field itself. */
  minWords?: number
}

export interface CustomRule {
  errorMessage: string
  steps?: readonly RuleStep[]
}

interface Conditional {
  conditionalRenderingFunction?: ConditionName
  /** The condition is evaluated again when one of these values changes. */
  conditionalRenderingFields?: readonly StorePath[]
}

/** A field as plain data, which refers to its functions by name. */
export interface FieldConfig extends Conditional {
  field: FieldPath
  component: ComponentName
  label?: string
  placeholder?: string
  /** Prefix of the field's test IDs. Also the `source` of the property features that are selected in this field. */
  dataAutomationId: string
  className?: string
  validations?: ValidationRules
  validationMapperFunction?: ValidationMapperName
  /** The field's options. An input has a single entry instead, which contains props such as `maxLength`. */
  children?: readonly Option[]
  referenceDataMapperFunction?: ReferenceMapperName
  referenceDataMapperFields?: readonly StorePath[]
  onChangeFunction?: OnChangeFunctionName
  /** If undefined, `isFieldDisabled` decides. */
  isDisabled?: boolean | null
}

/** Props of every field component. */
export interface FieldProps {
  data: FieldConfig & { isDisabled: boolean }
}

export type FieldsConfig = { readonly [K in FieldKey]?: FieldConfig }

/** A group of fields, which may share a condition. */
export interface FlowWithLabel extends Conditional {
  id?: string
  label?: string
  labelInfo?: string
  childrenFlow: readonly FieldKey[]
  hideDivider?: boolean
  hideDividerFn?: (store: Lcv3Store) => boolean
  className?: string
}

export type Flow = { readonly [M in ModuleName]: readonly (FieldKey | FlowWithLabel)[] }
