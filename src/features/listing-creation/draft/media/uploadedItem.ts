import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { numericId } from '@core/network/numericId'
import type { ListingMediaResponse } from '@service/media/MediaUpload'
import type { GalleryItem } from './uploadForm'

/** Converts the response to an upload into a media item of the draft. In drafts, only videos have a thumbnail. */
export function uploadedItem(
  { media, statusCode, cdn, s3Files }: ListingMediaResponse,
  { sortOrder, embeddedHtml }: GalleryItem
): ImageItem | VideoItem {
  // This error counts as a lost response, because the upload may have succeeded.
  if (!media) throw new Error('The response contains no media ID')
  const id = numericId(media)
  const item = { id, caption: '', statusCode, suspReason: null, appealComment: null, appealSent: false, sortOrder }
  if (embeddedHtml) return { ...item, embed_html: embeddedHtml, thumb: cdn?.original ?? '' }
  if (cdn?.thumbnail) {
    return { ...item, file: cdn.original, convertedVideoUrls: s3Files?.media?.converted ?? [], thumb: cdn.thumbnail }
  }
  return cdn?.original ? { ...item, V550: cdn.original, V150: cdn.original } : item
}
