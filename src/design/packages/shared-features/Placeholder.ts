import { createPlaceholder } from '../../placeholder/createPlaceholder'
import { packages } from '../table'

export const Placeholder = createPlaceholder(packages.sharedFeatures)
