import type { ImageItem } from '@core/database/draftMedia'
import { atom } from 'jotai'
import { MediaSection, MediaStatus } from '../../draft/media/MediaSection'
import type { TextKey } from '../../texts/useTexts'
import { showAlertAtom } from '../alertAtoms'
import { coverIdAtom } from '../coverIdAtom'
import { recordAppealAtom, recordCaptionAtom, recordDeletionAtom, recordRotationAtom } from '../galleryEvents'
import { galleryUIAtom } from '../galleryUIAtom'
import { translate } from '../messageAtoms'
import {
  addAppealActionAtom,
  deleteImageActionAtom,
  rotateImageActionAtom,
  setCoverImageActionAtom,
  updateImageCaptionActionAtom,
  updateMediaOrderActionAtom
} from '../operations/mediaAtoms'
import { coverQueue, createQueue, enqueue } from '../queues'
import { galleryValidationAtom } from '../validationAtoms'
import { showResultAtom } from './showResultAtom'

/**
 * Atoms that change a listing's media. Most of them resolve to true if the change was made. If not, the agent sees a
 * message.
 */

export const appealAtom = atom(null, async (_get, set, mediaId: number, reason: string) => {
  const isSent = await set(showResultAtom, set(addAppealActionAtom, { mediaId, reason }), {
    success: 'edit_media_gallery_toast_appeal_sent',
    failure: 'errors_could_not_send_appeal'
  })
  if (isSent) set(recordAppealAtom, mediaId)
  return isSent
})

export const captionPhotoAtom = atom(null, async (_get, set, { id: mediaId }: ImageItem, caption: string) => {
  const request = { mediaId, section: MediaSection.Photo, mediaData: { caption } }
  const isSaved = await set(showResultAtom, set(updateImageCaptionActionAtom, request), {
    success: 'edit_media_gallery_toast_caption_updated',
    failure: 'errors_could_not_update_caption'
  })
  if (isSaved) set(recordCaptionAtom, mediaId)
  return isSaved
})

export const makeCoverAtom = atom(null, (get, set, mediaId: number) =>
  enqueue(get, coverQueue, () =>
    set(showResultAtom, set(setCoverImageActionAtom, { mediaId }), {
      success: 'edit_media_gallery_toast_cover_updated',
      failure: 'errors_could_not_update_cover'
    })
  )
)

const rotateOnceAtom = atom(null, async (get, set, mediaId: number) => {
  const photo = get(galleryUIAtom).listingImages.find(({ id }) => id === mediaId)
  if (!photo) return false
  const request = { mediaId, section: MediaSection.Photo, angle: (photo.rotationAngle ?? 0) + 90 }
  const isRotated = await set(showResultAtom, set(rotateImageActionAtom, request), {
    success: 'edit_media_gallery_toast_photo_rotated',
    failure: 'errors_could_not_rotate_image'
  })
  if (isRotated) set(recordRotationAtom, mediaId)
  return isRotated
})

const rotationQueue = createQueue()

/** Rotates a photo by 90 degrees, once all earlier rotations have finished. */
export const rotatePhotoAtom = atom(null, (get, set, { id }: ImageItem) =>
  enqueue(get, rotationQueue, () => set(rotateOnceAtom, id))
)

const deleted = {
  [MediaSection.Photo]: 'edit_media_gallery_toast_photo_deleted',
  [MediaSection.FloorPlan]: 'edit_media_gallery_toast_floorplan_deleted',
  [MediaSection.Video]: 'edit_media_gallery_toast_video_deleted',
  [MediaSection.VirtualTour]: 'edit_media_gallery_toast_virtual_tour_deleted'
} satisfies Record<MediaSection, TextKey>

const setNextCoverAtom = atom(null, async (get, set) => {
  const [next] = get(galleryUIAtom).validImages
  if (next) await set(setCoverImageActionAtom, { mediaId: next.id })
})

const removeMediaItemAtom = atom(null, async (get, set, section: MediaSection, mediaId: number) => {
  const wasCover = get(coverIdAtom) === mediaId
  const isDeleted = await set(showResultAtom, set(deleteImageActionAtom, { mediaId, section }), {
    success: deleted[section],
    failure: 'errors_could_not_delete_media'
  })
  if (!isDeleted) return false
  set(recordDeletionAtom)
  if (wasCover) await set(setNextCoverAtom)
  return true
})

/** Deletes a media item. If that was the cover, the first remaining photo becomes the cover. */
export const deleteMediaItemAtom = atom(null, (get, set, section: MediaSection, mediaId: number) =>
  enqueue(get, coverQueue, () => set(removeMediaItemAtom, section, mediaId))
)

const removePhotoAtom = atom(null, async (get, set, { id, statusCode }: ImageItem) => {
  const { isActiveListing, validImages } = get(galleryUIAtom)
  const { minUnitPhotos } = get(galleryValidationAtom)
  const isRequired = isActiveListing && validImages.length <= minUnitPhotos && statusCode !== MediaStatus.Suspended
  if (!isRequired) return set(removeMediaItemAtom, MediaSection.Photo, id)
  set(showAlertAtom, {
    color: 'red',
    description: translate('edit_media_gallery_toast_disabled_photos_delete_message', { minUnitPhotos }),
    offsetBottomNav: true,
    autoHide: false
  })
  return 'needed'
})

/** Deletes a photo. Resolves to "needed" if a live listing requires this photo. */
export const deletePhotoAtom = atom(null, (get, set, photo: ImageItem) =>
  enqueue(get, coverQueue, () => set(removePhotoAtom, photo))
)

const saveMoveAtom = atom(
  null,
  async (get, set, fromMediaId: number, toMediaId: number, reorderedImages: readonly ImageItem[]) => {
    const cover = get(coverIdAtom)
    const isPhotoCover = reorderedImages.some(({ id }) => id === cover)
    const isCoverMoved = [fromMediaId, toMediaId].includes(cover ?? Number.NaN)
    const [formerFirst] = get(galleryUIAtom).validImages
    const request = { fromMediaId, toMediaId, reorderedImages }
    const isMoved = await set(showResultAtom, set(updateMediaOrderActionAtom, request), {
      failure: 'errors_could_not_update_order'
    })
    const [first] = get(galleryUIAtom).validImages
    const needsNewCover = isCoverMoved || (isPhotoCover && first?.id !== formerFirst?.id)
    if (!isMoved || !needsNewCover || !first || first.id === get(coverIdAtom)) return
    await set(showResultAtom, set(setCoverImageActionAtom, { mediaId: first.id }), {
      failure: 'errors_could_not_update_cover'
    })
  }
)

/**
 * Saves the order of the photos after two of them were swapped. If that has moved the cover or changed the first photo,
 * the first photo becomes the cover. A video stays the cover.
 */
export const movePhotoAtom = atom(null, (get, set, ...move: [number, number, readonly ImageItem[]]) =>
  enqueue(get, coverQueue, () => set(saveMoveAtom, ...move))
)
