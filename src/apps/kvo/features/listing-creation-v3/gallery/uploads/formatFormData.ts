import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { MEDIA_CLASS_UNIT, MEDIA_TYPE_FILE } from '@feature/listing-creation/draft/media/mediaConstants'
import type { LocalFile } from '@platform/files/LocalFile'
import { Platform } from 'react-native'
import { COUNTRY, LOCALE } from '../../../../base/constants/build'
import { MediaStatus } from '../../../../base/constants/listingCodes'

/** A file with its size in bytes, or the embed code of a linked video or tour. */
export interface NewMedium {
  mediaFile?: LocalFile & { size?: number }
  embeddedHtml?: string
}

export interface PendingMedium extends NewMedium {
  sortOrder: number
}

export const formatFormData = (
  { sortOrder, mediaFile, embeddedHtml }: PendingMedium,
  listingId: number,
  section: MediaSection,
  userId: number | string
) => ({
  ownerId: String(listingId),
  mediaType: MEDIA_TYPE_FILE[section],
  mediaClass: MEDIA_CLASS_UNIT[section],
  source: `Dorvelle-${Platform.OS}`,
  userId: String(userId),
  caption: '',
  sortOrder: String(sortOrder),
  statusCode: MediaStatus.Active,
  locale: LOCALE,
  region: COUNTRY,
  ...(mediaFile && { mediaFile }),
  ...(embeddedHtml && { videoEmbedHtml: embeddedHtml })
})
export type UploadForm = ReturnType<typeof formatFormData>
