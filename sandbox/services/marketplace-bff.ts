import { service } from '../service'

export const marketplaceBff = service()
