import { NotDoneError } from '@core/network/errors'
import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { makeAutoObservable } from 'mobx'
import { agentPerformanceUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import { FilterStatus, type Review } from './Review'

/** A response of the feedback service. */
export interface FeedbackResponse<T> {
  responseData?: T | null
  statusInfo?: { errorMessage?: string | null } | null
}

export interface ReviewOverview {
  /** From 0 to 5. Missing until a customer has rated the agent. */
  averageRating?: number | null
  reviewsReceived?: number
  reviewsChallenged?: number
}

/** A reply to a review, or an appeal against one. */
export interface ReviewMessage {
  reviewId: string
  message: string
  successCallback: () => unknown
  failureCallback: () => unknown
}

interface MessageKind {
  path: string
  field: 'reply' | 'message'
  /** Returns what changes in the review once the message has arrived. */
  changes: (message: string) => Partial<Review>
  hasArrived: (review: Review, message: string, isRefused: boolean) => boolean
  log: string
}

/** Returns the data of a response. Throws if the service has refused with a successful HTTP status. */
function unwrapResponse<T>(response: FeedbackResponse<T> | undefined): T | null | undefined {
  const reason = response?.statusInfo?.errorMessage
  if (reason && !response.responseData) throw new NotDoneError(reason)
  return response?.responseData
}

const initialFetchInfo = { loading: true, loaded: false, error: null as unknown }
const region = COUNTRY.toUpperCase()

const reply: MessageKind = {
  path: 'reply',
  field: 'reply',
  changes: message => ({ replies: [{ reply: message, replyDate: Date.now() }] }),
  hasArrived: ({ replies }, message) => replies?.[0]?.reply?.trim() === message.trim(),
  log: 'Error while sending reply message'
}
const appeal: MessageKind = {
  path: 'challenge',
  field: 'message',
  changes: () => ({ challenge: {}, challengedTime: Date.now() }),
  // An appeal doesn't show who sent it, but a refused one can't be ours.
  hasArrived: ({ challenge }, _, isRefused) => !!challenge && !isRefused,
  log: 'Error while sending appeal message'
}

/** The agent's ratings and reviews. */
export class AgentRatingReview {
  agentReviewOverview: FeedbackResponse<ReviewOverview> | null = null
  fetchReviewOverviewInfo = initialFetchInfo
  /** URL where customers read and write the agent's reviews. */
  shareUrlData: FeedbackResponse<string> | null = null

  reviews: Review[] = []
  /** Status filter of `reviews`. Null until some have been loaded. */
  reviewsStatus: string | null = null
  /** State of the list. Replies, appeals and a failed share URL change it, too. */
  fetchInfo = initialFetchInfo
  /** State of the latest request for the list, and of nothing else. */
  listFetch: { isLoadMore: boolean; state: 'running' | 'done' | 'failed' } = { isLoadMore: false, state: 'done' }
  /** Whether all reviews are listed, or only those that the agent has appealed against. */
  isAllFilterSelected = true
  isRefreshing = false
  /** Whether the next request adds a page to the list. */
  isLoadMore = false
  /** Whether the next request only updates reviews that are already listed. */
  isRefetchFromAppeal = false
  hasNext = true
  currentPageNumber = 0
  nextPageNumber = 1

  /** Page and status filter under which each review was found. */
  private locations = new Map<string, { page: number; status: string }>()
  /** Replies and appeals sent from here. Responses on their way don't include them yet. */
  private sentMessages = new Map<string, Partial<Review>>()

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable<this, 'locations' | 'sentMessages'>(
      this,
      {
        authStore: false,
        appStateStore: false,
        locations: false,
        sentMessages: false
      },
      { autoBind: true, deep: false }
    )
  }

  async fetchReviewOverview(): Promise<void> {
    const agentId = this.authStore.data?.user.agentId
    if (!agentId) return this.endLoadingReviewOverview('Agent ID is missing')
    const { locale } = this.appStateStore
    await runRequest({
      target: [this, 'agentReviewOverview'],
      send: () =>
        NetworkService.get<FeedbackResponse<ReviewOverview>>(
          '/agent-feedback/agent/reviewOverview',
          { data: { agentId, region, locale } },
          null,
          agentPerformanceUrl(locale)
        ),
      loading: isLoading => isLoading && this.startLoadingReviewOverview(),
      write: overview => {
        unwrapResponse(overview)
        this.agentReviewOverview = overview
        this.endLoadingReviewOverview()
      },
      writeFailure: error => this.endLoadingReviewOverview(error),
      log: 'Error while fetching review overview data'
    })
  }

  /** Loads a page of reviews with this status. Later changes to `isLoadMore` don't affect the request. */
  async fetchReviews(status: string): Promise<void> {
    const { isLoadMore, isRefetchFromAppeal, currentPageNumber } = this
    this.isRefetchFromAppeal = false
    if (isRefetchFromAppeal) return this.refetch(currentPageNumber, status)
    const page = isLoadMore ? this.nextPageNumber : currentPageNumber
    const end = (state: 'done' | 'failed', error?: unknown) => {
      this.listFetch = { isLoadMore, state }
      this.endLoading(error)
    }
    await runRequest({
      target: [this, 'reviews'],
      send: () => this.requestPage(page, status),
      loading: isLoading => {
        if (!isLoading) return
        this.listFetch = { isLoadMore, state: 'running' }
        this.startLoading()
      },
      write: fetched => {
        const reviews = this.withLocalChanges(fetched, page, status)
        if (isLoadMore) this.appendPage(reviews)
        else this.reviews = reviews
        this.reviewsStatus = status
        end('done')
      },
      writeFailure: error => end('failed', error),
      log: 'Error while fetching reviews'
    })
  }

  sendReply(message: ReviewMessage): Promise<void> {
    return this.send(reply, message)
  }

  sendAppeal(message: ReviewMessage): Promise<void> {
    return this.send(appeal, message)
  }

  async fetchShareUrl(onSuccess: () => unknown, onFailure: () => unknown): Promise<void> {
    const { locale } = this.appStateStore
    await runRequest({
      target: [this, 'shareUrlData'],
      // Clear the reason of an earlier refusal, which doesn't explain a new failure.
      loading: isLoading => isLoading && this.clearShareUrl(),
      send: () =>
        NetworkService.get<FeedbackResponse<string>>(
          '/agent-feedback-public/consumer/generateAgentUrl',
          { data: { agentId: this.authStore.data?.user.agentId, region: COUNTRY, locale } },
          null,
          agentPerformanceUrl(locale)
        ),
      write: response => {
        this.shareUrlData = response
        // The service may refuse, with a reason, in a successful response.
        if (!response?.responseData) throw new Error('The response contains no address')
      },
      writeFailure: error => this.endLoading(error),
      onSuccess,
      onFailure,
      log: 'Error while fetching shareUrl'
    })
  }

  /** Returns the latest known version of the review. */
  getLatestVersion(review: Review): Review {
    return this.reviews.find(({ recordId }) => recordId === review.recordId) ?? this.withSentMessages(review)
  }

  /** The next request starts the list again. */
  resetPageNumber() {
    this.currentPageNumber = 0
    this.nextPageNumber = 1
    this.hasNext = true
    this.isLoadMore = this.isRefetchFromAppeal = false
  }

  clear() {
    discardResponses(this)
    this.agentReviewOverview = this.shareUrlData = null
    this.fetchReviewOverviewInfo = this.fetchInfo = initialFetchInfo
    this.isAllFilterSelected = true
    this.isRefreshing = false
    this.reviews = []
    this.reviewsStatus = null
    this.listFetch = { isLoadMore: false, state: 'done' }
    this.locations.clear()
    this.sentMessages.clear()
    this.resetPageNumber()
  }

  private async requestPage(page: number, status: string): Promise<Review[]> {
    const { locale } = this.appStateStore
    const response = await NetworkService.get<FeedbackResponse<{ reviews?: Review[] | null }>>(
      '/agent-feedback/agent/reviews',
      { data: { agentId: this.authStore.data?.user.agentId, region, locale, page, status } },
      null,
      agentPerformanceUrl(locale)
    )
    return unwrapResponse(response)?.reviews ?? []
  }

  private withLocalChanges(fetched: Review[], page: number, status: string): Review[] {
    for (const { recordId } of fetched) this.locations.set(recordId, { page, status })
    return fetched.map(this.withSentMessages)
  }

  private appendPage(fetched: Review[]) {
    this.hasNext = fetched.length > 0
    if (!this.hasNext) return
    this.currentPageNumber = this.nextPageNumber
    this.nextPageNumber += 1
    // New reviews may have pushed some that are already listed to this page.
    const listed = new Set(this.reviews.map(({ recordId }) => recordId))
    this.reviews = [...this.reviews, ...fetched.filter(({ recordId }) => !listed.has(recordId))]
  }

  private merge(fetched: Review[]) {
    const fresh = new Map(fetched.map(review => [review.recordId, review]))
    this.reviews = this.reviews.map(review => ({ ...review, ...fresh.get(review.recordId) }))
  }

  /** Reloads reviews that are already listed. Doesn't cancel a request for the list. */
  private async refetch(page: number, status: string): Promise<void> {
    await runRequest({
      send: () => this.requestPage(page, status),
      loading: isLoading => isLoading && this.startLoading(),
      write: fetched => {
        this.merge(this.withLocalChanges(fetched, page, status))
        this.endLoading()
      },
      writeFailure: error => this.endLoading(error),
      log: 'Error while fetching reviews'
    })
  }

  private async send(kind: MessageKind, { reviewId, message, successCallback, failureCallback }: ReviewMessage) {
    const { path, field, changes, hasArrived, log } = kind
    const query = `reviewId=${encodeURIComponent(reviewId)}&region=${region}`
    const { locale } = this.appStateStore
    let isRefused = false
    await runRequest({
      send: () =>
        sendChangeOrThrow({
          // The service would refuse a second message.
          once: `${path} to review ${reviewId}`,
          isRepeatable: true,
          // Check even after a refusal, because another phone may have sent the message before.
          isOutcomeUnknown: () => true,
          prepare: async () => message,
          send: () =>
            NetworkService.put<FeedbackResponse<unknown> | undefined>(
              `/agent-feedback/agent/review/${path}?${query}`,
              { data: { [field]: message } },
              null,
              agentPerformanceUrl(locale)
            )
              .then(unwrapResponse)
              .catch(error => {
                isRefused = isDefinitiveFailure(error)
                throw error
              }),
          isDone: async sent => {
            const review = await this.reloadReview(reviewId)
            const hasMessage = review && hasArrived(review, message, isRefused)
            // The text of an appeal can't be read back, so it may be one from before the agent changed it.
            return hasMessage && kind === appeal && sent !== message ? 'earlier' : hasMessage
          }
        }),
      loading: isLoading => isLoading && this.startLoading(),
      write: () => {
        this.applyChanges(reviewId, changes(message))
        this.endLoading()
      },
      writeFailure: error => this.endLoading(error),
      onSuccess: successCallback,
      onFailure: failureCallback,
      log
    })
  }

  private applyChanges(reviewId: string, changes: Partial<Review>) {
    this.sentMessages.set(reviewId, { ...this.sentMessages.get(reviewId), ...changes })
    this.reviews = this.reviews.map(review => (review.recordId === reviewId ? { ...review, ...changes } : review))
  }

  /** Reloads the review. Resolves to undefined if it can't be found. */
  private async reloadReview(reviewId: string): Promise<Review | undefined> {
    const { page, status } = this.locations.get(reviewId) ?? { page: 0, status: FilterStatus.All }
    // New reviews may have pushed this one to the next page.
    for (const each of [page, page + 1]) {
      let found: Review | undefined
      const isLoaded = await runRequest({
        send: () => this.requestPage(each, status),
        write: fetched => {
          this.merge(this.withLocalChanges(fetched, each, status))
          found = fetched.find(({ recordId }) => recordId === reviewId)
        }
      })
      if (found || !isLoaded) return found
    }
    return undefined
  }

  private withSentMessages(review: Review): Review {
    const { replies, challenge, challengedTime } = this.sentMessages.get(review.recordId) ?? {}
    return {
      ...review,
      replies: review.replies?.length ? review.replies : replies,
      challenge: review.challenge ?? challenge,
      challengedTime: review.challengedTime ?? challengedTime
    }
  }

  private clearShareUrl() {
    this.shareUrlData = null
  }

  private startLoading() {
    this.fetchInfo = { loading: true, loaded: false, error: null }
  }

  private endLoading(error: unknown = null) {
    this.fetchInfo = { loading: false, loaded: !error, error }
  }

  private startLoadingReviewOverview() {
    this.fetchReviewOverviewInfo = { loading: true, loaded: false, error: null }
  }

  private endLoadingReviewOverview(error: unknown = null) {
    this.fetchReviewOverviewInfo = { loading: false, loaded: !error, error }
  }
}
