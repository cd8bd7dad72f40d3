import { service } from '../service'

export const featuredAgents = service()
