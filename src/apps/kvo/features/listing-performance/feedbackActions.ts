import { asyncStore } from '@platform/storage/asyncStore'
import { runInAction } from 'mobx'
import { agentInsightsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { logFailure } from '../../base/logging/logFailure'
import { NetworkService } from '../../base/network/NetworkService'
import { runRequest } from '../../base/network/runRequest'
import {
  FEEDBACK_DRAFT,
  FEEDBACK_EXIT_COUNT_KEY_PREFIX,
  FeedbackRating,
  FeedbackType,
  type initialFeedbackRating
} from './constants'
import type { ListingPerformanceInsightsService } from './ListingPerformanceInsightsService'

type Service = ListingPerformanceInsightsService
type Feedback = typeof initialFeedbackRating

/** How long the thank-you message for feedback stays visible, in ms. */
const thanksDuration = 4000

export const draftKey = (agentId: number | string | undefined, listingId: string) =>
  `${FEEDBACK_DRAFT}${agentId}_${listingId}`
export const exitCountKey = (agentId: number | string | undefined) => `${FEEDBACK_EXIT_COUNT_KEY_PREFIX}${agentId}`

let lastWrite: Promise<unknown> = Promise.resolve()
/** Runs writes one by one, so that drafts are saved and removed in the right order. */
function enqueue(write: () => Promise<unknown>) {
  lastWrite = lastWrite.then(write).catch(error => logFailure('Error while keeping feedback', error))
  return lastWrite
}

export type Prompt = 'give' | 'resume' | undefined

/** Returns which prompt to show. After sending feedback, the agent isn't asked again for five visits. */
export async function promptFor(agentId: number | string | undefined, listingId: string): Promise<Prompt> {
  await lastWrite
  if (await asyncStore.getItem(draftKey(agentId, listingId))) return 'resume'
  return Number(await asyncStore.getItem(exitCountKey(agentId))) > 0 ? undefined : 'give'
}

/** Counts down the visits until the agent is asked for feedback again. */
export function countExit(agentId: number | string | undefined) {
  void enqueue(async () => {
    const remaining = Number(await asyncStore.getItem(exitCountKey(agentId)))
    if (remaining > 0) await asyncStore.setItem(exitCountKey(agentId), String(remaining - 1))
  })
}

/** Saves the draft after every change, because the app may be closed at any time. */
function saveDraft(service: Service, feedback: Partial<Feedback>) {
  service.lpiFeedbackRating = { ...service.lpiFeedbackRating, ...feedback }
  const key = draftKey(service.agentId, service.data.listingId)
  const text = JSON.stringify(service.lpiFeedbackRating)
  void enqueue(() => asyncStore.setItem(key, text))
}

export function setFeedbackRating(this: Service, rating: FeedbackRating) {
  runInAction(() => saveDraft(this, { rating }))
}

export function setFeedbackComment(this: Service, comment: string) {
  runInAction(() => saveDraft(this, { comment }))
}

/** Sends the feedback. Resolves to an empty list if there is no rating, or if the request fails. */
export async function postFeedback(this: Service): Promise<[] | undefined> {
  const { openingToken, agentId } = this
  const { listingId } = this.data
  const { rating, comment } = this.lpiFeedbackRating
  if (!rating) return []
  const { locale } = this.appStateStore
  const query = new URLSearchParams({ region: COUNTRY, locale })
  const feedbackType = rating === FeedbackRating.Positive ? FeedbackType.Like : FeedbackType.Dislike
  const hasArrived = await runRequest({
    send: () =>
      NetworkService.post<{ success?: boolean }>(
        `/listing-performance/feedback?${query}`,
        { data: { listingId, agentId, feedbackType, comment } },
        null,
        agentInsightsUrl(locale)
      ),
    log: 'Error while sending feedback',
    onSuccess: async response => {
      if (response?.success !== true) return
      void enqueue(() => asyncStore.removeItem(draftKey(agentId, listingId)))
      void enqueue(() => asyncStore.setItem(exitCountKey(agentId), '5'))
      if (openingToken !== this.openingToken) return
      runInAction(() => {
        this.lpiFeedbackRating = { ...this.lpiFeedbackRating, comment: '' }
        this.lpiFeedbackRatingStatus = { isSuccess: true }
      })
      const { lpiFeedbackRatingStatus } = this
      setTimeout(() => {
        if (this.lpiFeedbackRatingStatus !== lpiFeedbackRatingStatus) return
        runInAction(() => {
          this.lpiFeedbackRatingStatus = { isSuccess: false }
        })
      }, thanksDuration)
    }
  })
  return hasArrived ? undefined : []
}

/** Restores the agent's unfinished feedback on this listing. */
export async function resumeFeedback(this: Service): Promise<void> {
  const { openingToken } = this
  try {
    await lastWrite
    const stored = await asyncStore.getItem(draftKey(this.agentId, this.data.listingId))
    if (!stored) return
    const { rating, comment } = JSON.parse(stored) as Partial<Feedback>
    if (openingToken !== this.openingToken) return
    runInAction(() => {
      this.lpiFeedbackRating = { rating, comment: comment ?? '' }
    })
  } catch (error) {
    logFailure('Error while reading feedback', error)
  }
}
