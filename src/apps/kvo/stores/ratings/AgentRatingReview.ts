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
  /** Returns the review's changed fields, to apply once the message has been sent. */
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
  // If the service refused this appeal, an appeal in the review must be an earlier one. Otherwise, assume that this
  // appeal has arrived.
  hasArrived: ({ challenge }, _, isRefused) => !!challenge && !isRefused,
  log: 'Error while sending appeal message'
}

export class AgentRatingReview {
  agentReviewOverview: FeedbackResponse<ReviewOverview> | null = null
  fetchReviewOverviewInfo = initialFetchInfo
  /** URL where customers read and write the agent's reviews. */
  shareUrlData: FeedbackResponse<string> | null = null

  reviews: Review[] = []
  /** Status filter with which `reviews` were loaded. Null until then. */
  reviewsStatus: string | null = null
  /** Loading state of the review list. Replies, appeals and a failed request for the share URL change it, too. */
  fetchInfo = initialFetchInfo
  /** State of the latest request for the review list. Unlike `fetchInfo`, other requests don't change it. */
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

  /** Page and status filter with which each review was loaded. */
  private locations = new Map<string, { page: number; status: string }>()
  /** Replies and appeals sent from this device. Pending responses don't include them yet. */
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

  /** Loads reviews with this status. If `isLoadMore` is set when the request starts, adds the next page to the list. */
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
      // Clear the previous response, because its error message wouldn't explain a new failure.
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
        // The service can refuse the request with a successful HTTP status.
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

  /** Makes the next request load the list from the first page. */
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
    // Skip reviews that are already listed: newer reviews may have pushed them to this page.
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
          // Send only one message per review, because the service would refuse a second one.
          once: `${path} to review ${reviewId}`,
          isRepeatable: true,
          // Even after a refusal, check whether the message exists: it may have been sent from another phone.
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
            // The service doesn't return the text of an appeal. If the agent has changed the text since the last
            // attempt, the service may have received the earlier text.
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
