export { SingleChips, useSelection, useSelectionView } from '../shared-features/SingleChips'
