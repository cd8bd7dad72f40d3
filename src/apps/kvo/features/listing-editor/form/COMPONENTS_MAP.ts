import type { ComponentType } from 'react'
import { FieldTypes } from '../rules/FieldTypes'
import type { FieldProps } from './FieldProps'
import { TextField } from './fields/TextField'

/** What draws each type of field. */
export const COMPONENTS_MAP: Partial<Record<FieldTypes, ComponentType<FieldProps>>> = {
  [FieldTypes.Text]: TextField,
  [FieldTypes.TextFieldDefaultHelperText]: TextField,
  [FieldTypes.NumberTextField]: TextField,
  [FieldTypes.DecimalText]: TextField
}
