import { singleton } from '@core/container/container'
import { AiVideoApi, type VideoGenerationIntent } from '@service/ai-video/AiVideoApi'
import { facadeOf } from '../facadeOf'
import { MediaCaptions } from '../media/MediaCaptions'
import { MediaEdits } from '../media/MediaEdits'
import { MediaOrder } from '../media/MediaOrder'
import { MediaStatuses } from '../media/MediaStatuses'
import { MediaUploads } from '../media/MediaUploads'
import { ProjectMedia } from '../media/ProjectMedia'

const parts = [MediaUploads, MediaStatuses, MediaEdits, MediaCaptions, MediaOrder, ProjectMedia] as const

/** Each change reaches the server first, and the draft when it has succeeded there. */
@singleton(AiVideoApi, ...parts)
export class ListingMediaRepository extends facadeOf(...parts) {
  constructor(
    private aiVideo: AiVideoApi,
    ...others: ConstructorParameters<ReturnType<typeof facadeOf<typeof parts>>>
  ) {
    super(...others)
  }

  getAiVideoIntent(listingId: number | string): Promise<VideoGenerationIntent> {
    return this.aiVideo.getVideoGenerationIntent(listingId)
  }
}
