import { transient } from '@core/container/container'
import type { Review } from '@service/marketplace-bff/AgentFeedbackApi'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'

export interface ReviewPage {
  data: { reviews?: Review[]; total?: number }
}

@transient(AgentProfileRepository)
export class GetFeaturedReviewsUseCase extends ProfileUseCase<[{ offset: number }], ReviewPage> {
  protected run(query: { offset: number }) {
    return this.profiles.fetchFeaturedReviews(query)
  }
}

@transient(AgentProfileRepository)
export class UpdateFeaturedReviewUseCase extends ProfileUseCase<
  [{ reviewId: string }, selectedReview?: Review],
  { isSuccess: boolean }
> {
  protected run(selection: { reviewId: string }, selectedReview?: Review) {
    return this.profiles.updateFeaturedReview(selection, selectedReview)
  }
}
