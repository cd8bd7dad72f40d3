import type { LocalizedText } from '../../../base/formats/localize'
import type { MediaApi, StoredImage } from '../../../base/media/createMediaApi'
import { type MediaItem, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'
import type { Picture } from '../listing/EditedListing'
import type { FloorPlanInput, PanoramaInput, PhotoInput } from '../listing/ListingInput'

let count = 0
export const newKey = () => `picture-${++count}`

/** The languages alone: answers name their type, too, which inputs may not. */
export function captionOf(caption?: LocalizedText | null): LocalizedText | undefined {
  if (!caption || typeof caption === 'string') return caption || undefined
  return { en_GB: caption.en_GB, ms_MY: caption.ms_MY }
}

/** A picture that the listing has. `width` is the screen's. */
export function itemOf({ id, path, url, ...picture }: Picture, mediaApi: MediaApi, width: number): MediaItem {
  return {
    key: newKey(),
    status: UPLOAD_STATUS.uploaded,
    id,
    path: mediaApi.addMediaImageUrl({ path }, width),
    // 360° pictures come without.
    uploadedUrl: url ?? (path ? mediaApi.storedImageUrl(path) : undefined),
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

/** What the image store has, in the order of the list, as listings are sent. Each list has its own fields. */
const stored = (items: readonly MediaItem[]) =>
  items
    .filter(({ status }) => status === UPLOAD_STATUS.uploaded)
    .map(({ id, uploadedPath: path, uploadedUrl: url, width, height, caption }) => ({
      record: { id, url },
      picture: { path, width, height, caption }
    }))

export const photosInput = (items: readonly MediaItem[]): PhotoInput[] =>
  stored(items).map(({ record, picture }) => ({ ...record, ...picture, fullPath: record.url }))

export const floorPlansInput = (items: readonly MediaItem[]): FloorPlanInput[] =>
  stored(items).map(({ record, picture }) => ({ ...record, ...picture }))

export const panoramasInput = (items: readonly MediaItem[]): PanoramaInput[] =>
  stored(items).map(({ record, picture }) => ({ ...picture, fullPath: record.url }))

/** Buyers see the first photo in lists, where it has to fill a wide frame. */
export function isGoodCover([cover]: readonly MediaItem[]): boolean {
  if (!cover) return true
  const { width, height } = cover
  return Boolean(width && height && width >= 800 && height >= 600 && width > height)
}
