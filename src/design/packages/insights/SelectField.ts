/*
 * Builds the insights select field from this package's text field, with a list made from its
 * bottom sheet. Both arrow names are exported, so callers may import either one.
 */
import { createHandledSelectField } from '../../select-field/createHandledSelectField'
import { createSelectFieldItem } from '../../select-field/createSelectFieldItem'
import { createSheetList } from '../../select-field/createSheetList'
import { packages } from '../table'
import { BottomSheet } from './BottomSheet'
import { TextField, useTextField } from './TextField'

export const { SelectField, SelectFieldIconArrow, SelectFiledIconArrow } = createHandledSelectField(
  packages.insights,
  { TextField, useTextField },
  createSheetList(BottomSheet)
)
export const SelectFieldItem = createSelectFieldItem(packages.insights)
