/*
 * Builds the bottom sheet from the listingOverview entry, without action buttons.
 */
import { createBottomSheet } from '../../bottom-sheet/createBottomSheet'
import { packages } from '../table'

export const BottomSheet = createBottomSheet(packages.listingOverview)
