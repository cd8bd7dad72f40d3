import { service } from '../service'

export const monetization = service()
