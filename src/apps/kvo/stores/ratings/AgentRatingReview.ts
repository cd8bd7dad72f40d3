import { makeAutoObservable, observable } from 'mobx'
import { agentPerformanceUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

/** An answer of the feedback service. */
export interface FeedbackAnswer<T> {
  responseData?: T | null
  statusInfo?: { errorMessage?: string | null } | null
}

export interface ReviewOverview {
  /** From 0 to 5; missing until a customer has rated the agent. */
  averageRating?: number | null
  reviewsReceived?: number
  reviewsChallenged?: number
}

const untouched = { loading: true, loaded: false, error: null as unknown }

/** What customers think of the agent. */
export class AgentRatingReview {
  agentReviewOverview: FeedbackAnswer<ReviewOverview> | null = null
  fetchReviewOverviewInfo = untouched
  /** Where customers read and write the agent's reviews. */
  shareUrlData: FeedbackAnswer<string> | null = null
  /** All reviews are listed, or only those that the agent has appealed against. */
  isAllFilterSelected = true

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      {
        authStore: false,
        appStateStore: false,
        agentReviewOverview: observable.ref,
        shareUrlData: observable.ref,
        fetchReviewOverviewInfo: observable.ref
      },
      { autoBind: true }
    )
  }

  async fetchReviewOverview(): Promise<void> {
    const agentId = this.authStore.data?.user.agentId
    if (!agentId) return this.endLoadingReviewOverview('Agent ID is missing')
    const { locale } = this.appStateStore
    await ask({
      place: [this, 'agentReviewOverview'],
      send: () =>
        NetworkService.get<FeedbackAnswer<ReviewOverview>>(
          '/agent-feedback/agent/reviewOverview',
          { data: { agentId, region: COUNTRY.toUpperCase(), locale } },
          null,
          agentPerformanceUrl(locale)
        ),
      loading: isLoading => isLoading && this.startLoadingReviewOverview(),
      write: overview => {
        this.agentReviewOverview = overview
        this.endLoadingReviewOverview()
      },
      writeFailure: error => this.endLoadingReviewOverview(error),
      log: 'Error while fetching review overview data'
    })
  }

  async fetchShareUrl(onSuccess: () => unknown, onFailure: () => unknown): Promise<void> {
    const { locale } = this.appStateStore
    await ask({
      place: [this, 'shareUrlData'],
      // The reason of an earlier refusal is none for what fails now.
      loading: isLoading => isLoading && this.forgetShareUrl(),
      send: () =>
        NetworkService.get<FeedbackAnswer<string>>(
          '/agent-feedback-public/consumer/generateAgentUrl',
          { data: { agentId: this.authStore.data?.user.agentId, region: COUNTRY, locale } },
          null,
          agentPerformanceUrl(locale)
        ),
      write: answer => {
        this.shareUrlData = answer
        // The service may say why in an answer like any other.
        if (!answer?.responseData) throw new Error('The answer holds no address')
      },
      onSuccess,
      onFailure,
      log: 'Error while fetching shareUrl'
    })
  }

  clear() {
    forget(this)
    this.agentReviewOverview = this.shareUrlData = null
    this.fetchReviewOverviewInfo = untouched
    this.isAllFilterSelected = true
  }

  private forgetShareUrl() {
    this.shareUrlData = null
  }

  private startLoadingReviewOverview() {
    this.fetchReviewOverviewInfo = { loading: true, loaded: false, error: null }
  }

  private endLoadingReviewOverview(error: unknown = null) {
    this.fetchReviewOverviewInfo = { loading: false, loaded: !error, error }
  }
}
