import { service } from '../service'

export const agentVerifier = service()
