/*
 * Builds the insights bottom sheet, its provider and hook, with this package's Button.
 */
import { createBottomSheetWithActions } from '../../bottom-sheet/createBottomSheet'
import { packages } from '../table'
import { Button } from './Button'

export const { BottomSheet, BottomSheetProvider, useBottomSheet } = createBottomSheetWithActions(
  packages.insights,
  Button
)
