import type { ComponentType } from 'react'
import { LocationField } from '../location/LocationField'
import { FieldTypes } from '../rules/FieldTypes'
import type { FieldProps } from './FieldProps'
import { TextField } from './fields/TextField'

/** What draws each type of field. */
export const COMPONENTS_MAP: Partial<Record<FieldTypes, ComponentType<FieldProps>>> = {
  [FieldTypes.Location]: LocationField,
  [FieldTypes.Text]: TextField,
  [FieldTypes.TextFieldDefaultHelperText]: TextField,
  [FieldTypes.NumberTextField]: TextField,
  [FieldTypes.DecimalText]: TextField
}
