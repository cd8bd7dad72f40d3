import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const agentAiProductsClientId = key<HttpClient>('agentAiProductsClient')

@singleton()
export class AgentAiProductsEndpoint extends ServiceEndpoint {
  override service = 'agent-ai-products'
}
export const InternalAgentAiProductsEndpoint = internalEndpoint(AgentAiProductsEndpoint)

export const AgentAiProductsModule = serviceModule(agentAiProductsClientId, AgentAiProductsEndpoint, regionQuery)
export const InternalAgentAiProductsModule = internalModule(AgentAiProductsEndpoint, InternalAgentAiProductsEndpoint)
