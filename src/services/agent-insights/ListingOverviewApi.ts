import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { agentInsightsClientId } from './AgentInsightsModule'
import type { ListingPerformancePage } from './ListingPerformance'

interface Filters {
  agentId: string
  locale: string
  region: string
  propertyType?: string
  transactionType?: string
  /** One status, or several separated by commas. */
  listingStatus?: string
  sortBy: string
  sortOrder: string
  /** A custom date range, as YYYY-MM-DD. */
  fromDate?: string
  toDate?: string
}

export interface FetchListingsRequest extends Filters {
  page: number
  limit: number
  getCoverImage: boolean
  dateRange?: string
  searchQuery?: string
  objectType?: string
}

export interface ExportListingsRequest extends Filters {
  rangeFilter?: string
}

export interface OverviewFeedback {
  agentId: string
  feedbackType: 'LIKE' | 'DISLIKE'
  product: string
  module: string
  comment: string
  inputData: { marketplace: string }
}

/** API client for the performance of an agent's listings. */
@transient(agentInsightsClientId)
export class ListingOverviewApi {
  constructor(private client: HttpClient) {}

  fetchListings(agentId: string, request: FetchListingsRequest): Promise<ListingPerformancePage> {
    return this.client.get(path`v1/agents/${agentId}/listings/performance`, { query: { ...request } })
  }

  /** Resolves to the URL of a CSV file. */
  exportListings(agentId: string, request: ExportListingsRequest): Promise<{ downloadUrl?: string }> {
    return this.client.post(path`v1/agents/${agentId}/listings/performance/export`, { query: { ...request }, json: {} })
  }

  submitFeedback(region: string, locale: string, json: OverviewFeedback): Promise<unknown> {
    return this.client.post('v2/feedback', { query: { region: region.toLowerCase(), locale }, json })
  }
}
