import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { sf2ClientId } from './Sf2Module'

/** The agent's feature flags by name, such as "upsell-experiment". Missing flags are off. */
export type AgentFeatures = Record<string, unknown>

@transient(sf2ClientId)
export class AgentApi {
  constructor(private client: HttpClient) {}

  getFeatures(agentId: number | string, locale?: string): Promise<AgentFeatures> {
    return this.client.get(path`v1/agent/${agentId}/features`, { query: { locale: locale || 'en' } })
  }
}
