import { marketplacePage } from '../marketplacePage'
import { createPublicService } from '../service'

export const marketplaceWeb = createPublicService()

marketplaceWeb.get('*', marketplacePage)
