import { service } from '../service'

export const agentPartner = service()
