import { service } from '../service'

export const agentApi = service()
