import { transient } from '@core/container/container'
import type { Review } from '@service/marketplace-bff/AgentFeedbackApi'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'

export interface ReviewPage {
  data: { reviews?: Review[]; total?: number }
}

@transient(AgentProfileRepository)
export class GetFeaturedReviewsUseCase extends ProfileUseCase<[{ offset: number }], ReviewPage> {
  protected run(asked: { offset: number }) {
    return this.profiles.fetchFeaturedReviews(asked)
  }
}

@transient(AgentProfileRepository)
export class UpdateFeaturedReviewUseCase extends ProfileUseCase<
  [{ reviewId: string }, offered?: Review],
  { isSuccess: boolean }
> {
  protected run(chosen: { reviewId: string }, offered?: Review) {
    return this.profiles.updateFeaturedReview(chosen, offered)
  }
}
