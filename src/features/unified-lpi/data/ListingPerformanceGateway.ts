import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { agentInsightsClientId } from '@service/agent-insights/AgentInsightsModule'
import { FeedbackRating, FeedbackType } from '../enums'
import type {
  BuyerSearchRecommendation,
  BuyerSearchRecommendationRequest,
  LpiFeedback,
  LpiOverview,
  LpiPriceChange,
  LpiPriceInsights,
  OverviewRequest,
  PriceChangeRequest,
  PriceInsightsRequest,
  ViewsBreakdown,
  ViewsBreakdownRequest
} from './records'

interface OverviewResponse {
  overview?: LpiOverview
  results?: { overview?: LpiOverview }[]
}

const feedbackTypes: Record<FeedbackRating, FeedbackType> = {
  [FeedbackRating.Positive]: FeedbackType.Like,
  [FeedbackRating.Negative]: FeedbackType.Dislike
}

/** Loads a listing's performance. Each endpoint has its own names for the same parameters. */
@transient(agentInsightsClientId)
export class ListingPerformanceGateway {
  constructor(private client: HttpClient) {}

  async fetchOverview(request: OverviewRequest, locale: string): Promise<LpiOverview> {
    const response: OverviewResponse = await this.client.get('v3/listing-performance/overview', {
      query: {
        region: request.country,
        locale,
        listing_id: request.listingId,
        agent_id: request.agentId,
        include_timeseries: true,
        include_listing_boost_package: true,
        start_date: request.start_date ?? '',
        end_date: request.end_date ?? ''
      }
    })
    const overview = response?.results?.[0]?.overview ?? response?.overview
    if (!overview) throw new Error('Unexpected API response: no overview data')
    return { ...overview, ingestedAt: overview.trendData?.[0]?.ingestedAt ?? '' }
  }

  fetchPriceInsights(request: PriceInsightsRequest): Promise<LpiPriceInsights> {
    const { listingId, country = '', dateRange = 60, includePSFData = false } = request
    return this.client.get('v1/listing-insights/similar-listings', {
      query: { listingId, country, dateRange, includePSFData }
    })
  }

  async fetchViewsBreakdown(request: ViewsBreakdownRequest): Promise<ViewsBreakdown> {
    const { agentId, country_code, listingId, startDate, endDate } = request
    const { data }: { data: ViewsBreakdown } = await this.client.get('v2/listing-performance/views-breakdown', {
      query: { agent_id: agentId, country_code, listing_id: listingId, start_date: startDate, end_date: endDate }
    })
    return data
  }

  /** Sends feedback. `module` is the part of the screen that the feedback is about. */
  postFeedback(
    listingId: string,
    agentId: string,
    region: string,
    locale: string,
    { rating, comment }: LpiFeedback,
    product: string,
    module: string
  ): Promise<unknown> {
    const feedbackType = rating && feedbackTypes[rating]
    return this.client.post('v2/feedback', {
      query: { region, locale },
      json: { listingId, agentId, feedbackType, comment, product, module }
    })
  }

  fetchPriceChange({ region, agentId, listingId, fromDate, toDate }: PriceChangeRequest): Promise<LpiPriceChange> {
    return this.client.get('v1/listing/price-change', {
      query: { region, agent_id: agentId, listing_id: listingId, fromDate, toDate }
    })
  }

  fetchBuyerSearchRecommendation(request: BuyerSearchRecommendationRequest): Promise<BuyerSearchRecommendation> {
    const { region, agentId, listingId, dateRange } = request
    return this.client.get('v1/listing-performance/buyer-search-recommendation', {
      query: { region, agentId, listingId, dateRange }
    })
  }
}
