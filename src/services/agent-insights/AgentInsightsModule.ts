import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const agentInsightsClientId = key<HttpClient>('agentInsightsClient')

@singleton()
export class AgentInsightsEndpoint extends ServiceEndpoint {
  override service = 'agent-insights'
}
export const InternalAgentInsightsEndpoint = internalEndpoint(AgentInsightsEndpoint)

export const AgentInsightsModule = serviceModule(agentInsightsClientId, AgentInsightsEndpoint, regionQuery)
export const InternalAgentInsightsModule = internalModule(AgentInsightsEndpoint, InternalAgentInsightsEndpoint)
