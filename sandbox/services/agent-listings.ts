import { service } from '../service'

export const agentListings = service()
