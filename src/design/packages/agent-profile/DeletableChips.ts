export { DeletableChips, useSelection, useSelectionView } from '../shared-features/DeletableChips'
