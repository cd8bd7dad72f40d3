/*
 * Builds the kelvaro select field in its overlay form, using this package's text field and hook.
 */
import { createOverlaySelectField } from '../../select-field/createOverlaySelectField'
import { packages } from '../table'
import { TextField, useTextField } from './TextField'

export const { SelectField, SelectFiledIconArrow } = createOverlaySelectField(packages.kelvaro, {
  TextField,
  useTextField
})
