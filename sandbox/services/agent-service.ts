import { service } from '../service'

export const agentService = service()
