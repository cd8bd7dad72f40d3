import { service } from '../service'

export const agentAiProducts = service()
