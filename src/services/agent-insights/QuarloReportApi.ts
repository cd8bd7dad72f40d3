import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { agentInsightsClientId } from './AgentInsightsModule'

/** A request for a report: the agent, and the filters to apply. */
export interface QuarloReportRequest extends Record<string, unknown> {
  agentId: number | string
}

@transient(agentInsightsClientId)
export class QuarloReportApi {
  constructor(private client: HttpClient) {}

  /** Resolves to the URL of a PDF file. */
  generateReport(request: QuarloReportRequest): Promise<{ downloadUrl?: string }> {
    const { agentId } = request
    return this.client.post(path`v1/quarlo/${agentId}/report`, { query: { agentId }, json: request })
  }
}
