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

/** The checks of a value, in the order in which they are made. */
export interface ValidationRules {
  required?: boolean
  type?: 'string' | 'integer' | 'numeric' | 'number' | 'boolean' | 'array' | 'object'
  min?: number
  max?: number
  regex?: string
  values?: readonly unknown[]
  custom?: readonly CustomRule[]
  /** How many words a text needs. Its own field counts them. */
  minWords?: number
}

export interface CustomRule {
  errorMessage: string
  steps?: readonly RuleStep[]
}

interface Conditional {
  conditionalRenderingFunction?: ConditionName
  /** A change of these asks the condition again. */
  conditionalRenderingFields?: readonly StorePath[]
}

/** One field: plain data, which names its functions. */
export interface FieldConfig extends Conditional {
  field: FieldPath
  component: ComponentName
  label?: string
  placeholder?: string
  /** Features keep this as their `source`, too. */
  dataAutomationId: string
  className?: string
  validations?: ValidationRules
  validationMapperFunction?: ValidationMapperName
  /** The options; for a typed value, one that carries the properties of the control. */
  children?: readonly Option[]
  referenceDataMapperFunction?: ReferenceMapperName
  referenceDataMapperFields?: readonly StorePath[]
  onChangeFunction?: OnChangeFunctionName
  /** Without this, `isFieldDisabled` decides. */
  isDisabled?: boolean | null
}

/** What every field component gets. */
export interface FieldProps {
  data: FieldConfig & { isDisabled: boolean }
}

export type FieldsConfig = { readonly [K in FieldKey]?: FieldConfig }

/** Fields that stand together, and may share a condition. */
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
