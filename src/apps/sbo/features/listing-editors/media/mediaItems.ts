import type { LocalizedText } from '../../../base/formats/localize'
import type { MediaApi, StoredImage } from '../../../base/media/createMediaApi'
import { type MediaItem, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'
import type { Picture } from '../listing/EditedListing'
import type { PictureInput } from '../listing/ListingInput'

let count = 0
export const newKey = () => `picture-${++count}`

/** The languages alone: answers name their type, too, which inputs may not. */
export function captionOf(caption?: LocalizedText | null): LocalizedText | undefined {
  if (!caption || typeof caption === 'string') return caption || undefined
  return { en_GB: caption.en_GB, ms_MY: caption.ms_MY }
}

/** A picture that the listing has. `width` is the screen's. */
export function itemOf({ id, path, url, ...picture }: Picture, mediaApi: MediaApi, width: number): MediaItem {
  const shown = mediaApi.addMediaImageUrl({ path }, width)
  return {
    key: newKey(),
    status: UPLOAD_STATUS.uploaded,
    id,
    path: shown,
    // 360° pictures come without.
    uploadedUrl: url ?? shown,
    uploadedPath: path ?? undefined,
    width: picture.width,
    height: picture.height,
    caption: captionOf(picture.caption)
  }
}

/** What the image store's answer makes of an item. */
export const uploadedAs = ({ Location, key, width, height }: StoredImage) => ({
  status: UPLOAD_STATUS.uploaded,
  path: Location,
  uploadedUrl: Location,
  uploadedPath: key,
  width,
  height
})

/** As listings are sent: only what the image store has, in the order of the list. */
export const mapMedia = (items: readonly MediaItem[]): PictureInput[] =>
  items
    .filter(({ status }) => status === UPLOAD_STATUS.uploaded)
    .map(({ id, uploadedPath, uploadedUrl, width, height, caption }) => ({
      id,
      path: uploadedPath,
      url: uploadedUrl,
      fullPath: uploadedUrl,
      width,
      height,
      caption
    }))

/** Buyers see the first photo in lists, where it has to fill a wide frame. */
export function isGoodCover([cover]: readonly MediaItem[]): boolean {
  if (!cover) return true
  const { width, height } = cover
  return Boolean(width && height && width >= 800 && height >= 600 && width > height)
}
