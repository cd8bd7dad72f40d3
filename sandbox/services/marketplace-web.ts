import { openService } from '../service'

export const marketplaceWeb = openService()
