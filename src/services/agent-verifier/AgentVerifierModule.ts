import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const agentVerifierClientId = key<HttpClient>('agentVerifierClient')

@singleton()
export class AgentVerifierEndpoint extends ServiceEndpoint {
  override service = 'agent-verifier'
}
export const InternalAgentVerifierEndpoint = internalEndpoint(AgentVerifierEndpoint)

export const AgentVerifierModule = serviceModule(agentVerifierClientId, AgentVerifierEndpoint)
export const InternalAgentVerifierModule = internalModule(AgentVerifierEndpoint, InternalAgentVerifierEndpoint)
