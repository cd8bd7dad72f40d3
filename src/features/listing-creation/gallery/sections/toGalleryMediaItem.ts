import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { getI18nInstance } from '@core/translations/i18n'
import { ListingCreationTranslation } from '../../ListingCreationTranslation'
import { translate } from '../messageAtoms'
import type { MediaItem } from '../uploads/uploadBatches'
import type { GalleryMediaItem } from '../views/types'

const ns = ListingCreationTranslation.namespace

/**
 * Translates the reason for a suspension, which the service returns as a text key. Older versions of the app may lack
 * texts for new keys.
 */
const reasonOf = (key: string) =>
  getI18nInstance()?.exists(key, { ns }) ? translate(key as never) : translate('media_suspension_other')

/** Converts a media item of the draft or of the project for the gallery's views. */
export function toGalleryMediaItem(item: ImageItem | VideoItem | Omit<ImageItem, 'sortOrder'>): GalleryMediaItem {
  const { id, caption, isCover, statusCode, suspReason, V150, V550, rotationAngle, savedRotationAngle, ...video } =
    item as MediaItem
  return {
    id,
    V150,
    V550,
    turn: (rotationAngle ?? 0) - (savedRotationAngle ?? 0),
    file: video.file,
    thumb: video.thumb,
    embed_html: video.embed_html,
    caption,
    isCover,
    statusCode,
    suspReason: suspReason && reasonOf(suspReason)
  }
}
