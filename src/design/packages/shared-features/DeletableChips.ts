import { createDeletableChips } from '../../selection-chips/createDeletableChips'
import { packages } from '../table'

export const { DeletableChips, useSelection, useSelectionView } = createDeletableChips(packages.sharedFeatures)
