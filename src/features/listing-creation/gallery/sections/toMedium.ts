import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { getI18nInstance } from '@core/translations/i18n'
import { ListingCreationTranslation } from '../../ListingCreationTranslation'
import { say } from '../notices'
import type { MediaItem } from '../uploads/uploadBatches'
import type { GalleryMedium } from '../views/types'

const ns = ListingCreationTranslation.namespace

/** The service returns a text key as the reason. This version of the app may not have that text. */
const reasonOf = (key: string) =>
  getI18nInstance()?.exists(key, { ns }) ? say(key as never) : say('media_suspension_other')

/** Converts a media item of the draft or of the project for the gallery's views. */
export function toMedium(item: ImageItem | VideoItem | Omit<ImageItem, 'sortOrder'>): GalleryMedium {
  const { id, caption, isCover, statusCode, suspReason, V150, V550, rotationAngle, savedRotationAngle, ...film } =
    item as MediaItem
  return {
    id,
    V150,
    V550,
    turn: (rotationAngle ?? 0) - (savedRotationAngle ?? 0),
    file: film.file,
    thumb: film.thumb,
    embed_html: film.embed_html,
    caption,
    isCover,
    statusCode,
    suspReason: suspReason && reasonOf(suspReason)
  }
}
