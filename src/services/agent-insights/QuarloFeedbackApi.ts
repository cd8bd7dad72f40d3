import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { agentInsightsClientId } from './AgentInsightsModule'

@transient(agentInsightsClientId)
export class QuarloFeedbackApi {
  constructor(private client: HttpClient) {}

  submitFeedback(agentId: number | string, json: Record<string, unknown>): Promise<unknown> {
    return this.client.post(path`v1/quarlo/${agentId}/feedback`, { query: { agentId }, json })
  }
}
