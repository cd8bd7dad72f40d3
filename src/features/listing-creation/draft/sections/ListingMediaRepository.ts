import { singleton } from '@core/container/container'
import { AiVideoApi, type VideoGenerationIntent } from '@service/ai-video/AiVideoApi'

@singleton(AiVideoApi)
export class ListingMediaRepository {
  constructor(private aiVideo: AiVideoApi) {}

  getAiVideoIntent(listingId: number | string): Promise<VideoGenerationIntent> {
    return this.aiVideo.getVideoGenerationIntent(listingId)
  }
}
