import type { LocalizedText } from '../../../base/formats/localize'
import type { MediaApi, StoredImage } from '../../../base/media/createMediaApi'
import { type MediaItem, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'
import type { Picture } from '../listing/EditedListing'
import type { FloorPlanInput, PanoramaInput, PhotoInput } from '../listing/ListingInput'

let count = 0
export const newKey = () => `picture-${++count}`

/**
 * Removes everything but the languages from a caption. Responses also contain `__typename`, which inputs must not have.
 */
export function captionOf(caption?: LocalizedText | null): LocalizedText | undefined {
  if (!caption || typeof caption === 'string') return caption || undefined
  return { en_GB: caption.en_GB, ms_MY: caption.ms_MY }
}

/** Converts a saved photo to an item of the form. `width` is the width of the screen. */
export function itemOf({ id, path, url, ...picture }: Picture, mediaApi: MediaApi, width: number): MediaItem {
  return {
    key: newKey(),
    status: UPLOAD_STATUS.uploaded,
    id,
    path: mediaApi.addMediaImageUrl({ path, url, isKVOMedia: picture.isKVOMedia }, width),
    // 360° photos have no `url`, so use the URL of the stored photo.
    uploadedUrl: url ?? (path ? mediaApi.storedImageUrl(path) : undefined),
    uploadedPath: path ?? undefined,
    isKVOMedia: picture.isKVOMedia,
    width: picture.width,
    height: picture.height,
    caption: captionOf(picture.caption)
  }
}

/** Returns the properties of an item that change when its upload is complete. */
export const uploadedAs = ({ Location, key, width, height }: StoredImage) => ({
  status: UPLOAD_STATUS.uploaded,
  path: Location,
  uploadedUrl: Location,
  uploadedPath: key,
  isKVOMedia: false,
  width,
  height
})

type Lists<Items> = Record<'images' | 'floorPlans' | 'photo360s', Items>

/**
 * Converts the items to the photo lists of the mutation input. Leaves out items that aren't uploaded yet. Each list has
 * its own fields.
 */
export function mapMedia(lists: Lists<readonly MediaItem[]>) {
  const stored = (name: keyof typeof lists) => lists[name].filter(({ status }) => status === UPLOAD_STATUS.uploaded)
  const pictureOf = ({ uploadedPath: path, width, height, caption }: MediaItem) => ({ path, width, height, caption })
  return {
    images: stored('images').map((item): PhotoInput => {
      const { id, uploadedUrl: url } = item
      return { id, url, fullPath: url, ...pictureOf(item) }
    }),
    floorPlans: stored('floorPlans').map(
      (item): FloorPlanInput => ({ id: item.id, url: item.uploadedUrl, ...pictureOf(item) })
    ),
    photo360s: stored('photo360s').map((item): PanoramaInput => ({ fullPath: item.uploadedUrl, ...pictureOf(item) }))
  }
}

/** Returns whether the first photo is large and wide enough for the search results. */
export function isGoodCover([cover]: readonly MediaItem[]): boolean {
  if (!cover) return true
  const { width, height } = cover
  return Boolean(width && height && width >= 800 && height >= 600 && width > height)
}
