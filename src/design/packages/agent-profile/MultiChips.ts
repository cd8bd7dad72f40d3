export { MultiChips, useSelection } from '../shared-features/MultiChips'
