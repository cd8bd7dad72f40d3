import { service } from '../service'

export const agentPerformance = service()
