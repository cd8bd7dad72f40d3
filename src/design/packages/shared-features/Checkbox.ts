import { createCheckbox } from '../../checkbox/createCheckbox'
import { packages } from '../table'

export const { Checkbox, useCheckbox } = createCheckbox(packages.sharedFeatures)
