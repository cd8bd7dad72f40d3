/*
 * Builds the listingOverview select field from this package's text field. Its list is made from
 * the package's own bottom sheet.
 */
import { createHandledSelectField } from '../../select-field/createHandledSelectField'
import { createSheetList } from '../../select-field/createSheetList'
import { packages } from '../table'
import { BottomSheet } from './BottomSheet'
import { TextField, useTextField } from './TextField'

export const { SelectField, SelectFiledIconArrow } = createHandledSelectField(
  packages.listingOverview,
  { TextField, useTextField },
  createSheetList(BottomSheet)
)
