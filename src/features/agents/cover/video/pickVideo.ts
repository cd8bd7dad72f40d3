import { reportUnexpected } from '@core/results/ObservableUseCase'
import type { PickedMedia } from '@platform/photos/photoLibrary'
import { pickMedia } from '../../parts/pickedFiles'
import type { TextKey } from '../../texts/useAgentsTranslation'
import { bgMediaConfig, isMimeAllowed, isWithinMaxFileSize } from '../media/bgMediaConfig'
import { sizeOf } from '../media/pickedPhotos'

const { acceptedMimePrefixes, maxFileSizeBytes } = bgMediaConfig.video

/**
 * Lets the agent pick a video. Resolves to an empty object if the agent cancels. Call this right after a press, because
 * browsers require that.
 */
export async function pickVideo(): Promise<{ video?: PickedMedia; error?: TextKey }> {
  try {
    const { media } = await pickMedia({ mediaTypes: ['videos'] })
    const [video] = media
    if (!video) return {}
    if (!isMimeAllowed(video.mimeType, acceptedMimePrefixes)) return { error: 'upload_video_file_type_error' }
    const isSmallEnough = isWithinMaxFileSize(await sizeOf(video), maxFileSizeBytes)
    return isSmallEnough ? { video } : { error: 'upload_video_file_size_error' }
  } catch (error) {
    reportUnexpected(error)
    return { error: 'something_went_wrong' }
  }
}
