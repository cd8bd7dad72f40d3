import { openService } from '../service'

export const marketplaceSite = openService()
