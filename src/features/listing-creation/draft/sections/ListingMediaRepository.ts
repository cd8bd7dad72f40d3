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

/**
 * Changes the media of a listing, first on the server and then in the draft. Only the selection of project media is
 * stored in the draft first.
 */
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
