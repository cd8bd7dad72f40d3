import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { agentInsightsClientId } from './AgentInsightsModule'
import type { QuarloBrand } from './QuarloBrand'

export interface TrendingProjectsRequest {
  agentId: number | string
  brand: QuarloBrand
  sector: string
  limit: number
  transactionType: string
  startDate: string
  endDate: string
}

export interface TrendingProject {
  projectId: number
  name: string
  address?: string
  imageUrl?: string
  transactions?: number
  medianPrice?: number
}

@transient(agentInsightsClientId)
export class QuarloTrendingProjectsApi {
  constructor(private client: HttpClient) {}

  getTrendingProjects(request: TrendingProjectsRequest): Promise<{ data?: TrendingProject[] }> {
    const { agentId, brand, sector, limit, transactionType, startDate, endDate } = request
    return this.client.get(path`v1/quarlo/${agentId}/trending-projects`, {
      query: { agentId, brand, sector, limit, transactionType, startDate, endDate }
    })
  }
}
