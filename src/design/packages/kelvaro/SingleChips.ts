/*
 * Builds the single-choice chips and their hooks for the kelvaro package.
 */
import { createSingleChips } from '../../selection-chips/createSingleChips'
import { packages } from '../table'

export const { SingleChips, useSelection, useSelectionView } = createSingleChips(packages.kelvaro)
