import { marketplacePage } from '../marketplacePage'
import { openService } from '../service'

export const marketplaceWeb = openService()

marketplaceWeb.get('*', marketplacePage)
