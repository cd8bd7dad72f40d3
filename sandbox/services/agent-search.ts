import { service } from '../service'

export const agentSearch = service()
