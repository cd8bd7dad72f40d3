import { createBanner } from '../../banner/createBanner'
import { packages } from '../table'

export const Banner = createBanner(packages.sharedFeatures)
