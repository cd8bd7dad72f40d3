import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { agentInsightsClientId } from './AgentInsightsModule'

export interface PriceInsightsRequest {
  floor?: string
  floorArea?: number | null
  listingType?: string | null
  postCode?: string | null
  propertyType?: string | null
  unit?: string | null
}

/** Prices of similar homes. */
export interface PriceInsights {
  proxyPrice?: number
  competitionMedianPrice?: number
  transactionsData?: {
    medianTransactedPrice?: number
    lowestTransactedPrice?: number
    highestTransactedPrice?: number
    lastTransaction?: { price?: number; date?: string }
  }
}

@singleton(agentInsightsClientId)
export class PriceInsightsApi {
  constructor(private client: HttpClient) {}

  getPriceInsights(json: PriceInsightsRequest): Promise<PriceInsights> {
    return this.client.post('price-insights', { json })
  }
}
