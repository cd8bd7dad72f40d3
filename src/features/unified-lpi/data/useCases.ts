import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { type Result, success } from '@core/results/Result'
import { BffApi } from '@service/bff/BffApi'
import type { Region } from '@service/defaults'
import { defer, map, type Observable } from 'rxjs'
import { LeadSplitGateway } from './LeadSplitGateway'
import { ListingPerformanceGateway } from './ListingPerformanceGateway'
import type {
  BuyerSearchRecommendation,
  BuyerSearchRecommendationRequest,
  LeadSplit,
  LeadSplitRequest,
  ListingMeta,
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
import { toListingMeta } from './toListingMeta'

/** Base class of use cases that send a single request. Failures aren't reported, because the screen shows them. */
abstract class RequestUseCase<Args extends unknown[], T> extends ObservableUseCase<Args, T> {
  protected abstract sendRequest(...args: Args): Promise<T>

  execute(...args: Args): Observable<Result<T>> {
    return defer(() => this.sendRequest(...args)).pipe(map(response => success(response)))
  }

  onException() {}
}

@transient(ListingPerformanceGateway)
export class FetchOverviewUseCase extends RequestUseCase<[OverviewRequest, string], LpiOverview> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest(request: OverviewRequest, locale: string) {
    return this.gateway.fetchOverview(request, locale)
  }
}

@transient(LeadSplitGateway)
export class FetchLeadSplitUseCase extends RequestUseCase<[LeadSplitRequest], LeadSplit> {
  constructor(private gateway: LeadSplitGateway) {
    super()
  }

  protected sendRequest(request: LeadSplitRequest) {
    return this.gateway.fetchLeadSplit(request)
  }
}

@transient(ListingPerformanceGateway)
export class FetchViewsBreakdownUseCase extends RequestUseCase<[ViewsBreakdownRequest], ViewsBreakdown> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest(request: ViewsBreakdownRequest) {
    return this.gateway.fetchViewsBreakdown(request)
  }
}

@transient(ListingPerformanceGateway)
export class FetchPriceInsightsUseCase extends RequestUseCase<[PriceInsightsRequest], LpiPriceInsights> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest(request: PriceInsightsRequest) {
    return this.gateway.fetchPriceInsights(request)
  }
}

@transient(ListingPerformanceGateway)
export class FetchPriceChangeUseCase extends RequestUseCase<[PriceChangeRequest], LpiPriceChange> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest(request: PriceChangeRequest) {
    return this.gateway.fetchPriceChange(request)
  }
}

@transient(ListingPerformanceGateway)
export class FetchBuyerSearchRecommendationUseCase extends RequestUseCase<
  [BuyerSearchRecommendationRequest],
  BuyerSearchRecommendation
> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest(request: BuyerSearchRecommendationRequest) {
    return this.gateway.fetchBuyerSearchRecommendation(request)
  }
}

export interface FeedbackPost {
  listingId: string
  agentId: string
  country: Region
  locale: string
  feedback: LpiFeedback
  product: string
  module: string
}

@transient(ListingPerformanceGateway)
export class PostFeedbackUseCase extends RequestUseCase<[FeedbackPost], unknown> {
  constructor(private gateway: ListingPerformanceGateway) {
    super()
  }

  protected sendRequest({ listingId, agentId, country, locale, feedback, product, module }: FeedbackPost) {
    return this.gateway.postFeedback(listingId, agentId, country, locale, feedback, product, module)
  }
}

export interface ListingMetaRequest {
  listingId: string
  country: Region
  locale: string
  brand: string
}

@transient(BffApi)
export class FetchListingMetaUseCase extends RequestUseCase<[ListingMetaRequest], ListingMeta> {
  constructor(private api: BffApi) {
    super()
  }

  protected async sendRequest({ listingId, country, locale, brand }: ListingMetaRequest) {
    return toListingMeta(
      await this.api.fetchUnifiedListingManagement(Number(listingId), country, locale, brand),
      locale
    )
  }
}
