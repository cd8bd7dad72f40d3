import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

export interface Review {
  id: string
  title: string
  reviewText: string
  overallRating: number
  createdAt: string
  isFeatured: boolean
}

interface ReviewPage {
  reviews?: Review[]
  total?: number
}

export const FEATURED_REVIEWS_PER_PAGE = 20

@singleton(marketplaceBffApiClientId)
export class AgentFeedbackApi {
  constructor(private client: HttpClient) {}

  /** Reviews with a rating of at least 4, newest first. The service may return them directly as `data`. */
  async getFeaturedReviews({ offset }: { offset: number }): Promise<{ data: { reviews: Review[]; total?: number } }> {
    const { data } = await this.client.get<{ data?: Review[] | ReviewPage }>('bff/agent-feedback/reviews', {
      query: {
        order: 'desc',
        sortBy: 'createdAt',
        size: FEATURED_REVIEWS_PER_PAGE,
        offset,
        minOverallRating: 4,
        locale: 'en',
        marketplace: 'kvo'
      }
    })
    return { data: Array.isArray(data) ? { reviews: data } : { reviews: [], ...data } }
  }

  updateFeaturedReview({ reviewId }: { reviewId: string }): Promise<{ isSuccess: boolean; data: Review }> {
    return this.client.patch(path`bff/agent-feedback/reviews/${reviewId}/featured`, {
      query: { marketplace: 'kvo' },
      json: { isFeatured: true }
    })
  }
}
