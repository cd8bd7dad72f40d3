import { service } from '../service'

export const agentInsights = service()
