import { createMultiChips } from '../../selection-chips/createMultiChips'
import { packages } from '../table'

export const { MultiChips, useSelection } = createMultiChips(packages.sharedFeatures)
