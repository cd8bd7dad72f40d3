import type { ImageItem } from '@core/database/draftMedia'
import { atom } from 'jotai'
import { MediaSection, MediaStatus } from '../../draft/media/MediaSection'
import type { TextKey } from '../../texts/useTexts'
import { showAlertAtom } from '../alertAtoms'
import { coverIdAtom } from '../coverIdAtom'
import { recordAppealAtom, recordCaptionAtom, recordDeletionAtom, recordRotationAtom } from '../galleryEvents'
import { galleryUIAtom } from '../galleryUIAtom'
import { say } from '../notices'
import {
  addAppealActionAtom,
  deleteImageActionAtom,
  rotateImageActionAtom,
  setCoverImageActionAtom,
  updateImageCaptionActionAtom,
  updateMediaOrderActionAtom
} from '../operations/mediaAtoms'
import { coverLine, createLine, enqueue } from '../turns'
import { galleryValidationAtom } from '../validationAtoms'
import { reportAtom } from './reportAtom'

/** What agents can do with a listing's media. Each action shows the result, and resolves to whether it worked. */

export const appealAtom = atom(null, async (_get, set, mediaId: number, reason: string) => {
  const isSent = await set(reportAtom, set(addAppealActionAtom, { mediaId, reason }), {
    success: 'edit_media_gallery_toast_appeal_sent',
    failure: 'errors_could_not_send_appeal'
  })
  if (isSent) set(recordAppealAtom, mediaId)
  return isSent
})

export const captionPhotoAtom = atom(null, async (_get, set, { id: mediaId }: ImageItem, caption: string) => {
  const request = { mediaId, section: MediaSection.Photo, mediaData: { caption } }
  const isSaved = await set(reportAtom, set(updateImageCaptionActionAtom, request), {
    success: 'edit_media_gallery_toast_caption_updated',
    failure: 'errors_could_not_update_caption'
  })
  if (isSaved) set(recordCaptionAtom, mediaId)
  return isSaved
})

export const makeCoverAtom = atom(null, (get, set, mediaId: number) =>
  enqueue(get, set, coverLine, () =>
    set(reportAtom, set(setCoverImageActionAtom, { mediaId }), {
      success: 'edit_media_gallery_toast_cover_updated',
      failure: 'errors_could_not_update_cover'
    })
  )
)

const turnPhotoAtom = atom(null, async (get, set, mediaId: number) => {
  const photo = get(galleryUIAtom).listingImages.find(({ id }) => id === mediaId)
  if (!photo) return false
  const request = { mediaId, section: MediaSection.Photo, angle: (photo.rotationAngle ?? 0) + 90 }
  const isTurned = await set(reportAtom, set(rotateImageActionAtom, request), {
    success: 'edit_media_gallery_toast_photo_rotated',
    failure: 'errors_could_not_rotate_image'
  })
  if (isTurned) set(recordRotationAtom, mediaId)
  return isTurned
})

const rotationLine = createLine()

/** Each press rotates the photo further. */
export const rotatePhotoAtom = atom(null, (get, set, { id }: ImageItem) =>
  enqueue(get, set, rotationLine, () => set(turnPhotoAtom, id))
)

const deleted = {
  [MediaSection.Photo]: 'edit_media_gallery_toast_photo_deleted',
  [MediaSection.FloorPlan]: 'edit_media_gallery_toast_floorplan_deleted',
  [MediaSection.Video]: 'edit_media_gallery_toast_video_deleted',
  [MediaSection.VirtualTour]: 'edit_media_gallery_toast_virtual_tour_deleted'
} satisfies Record<MediaSection, TextKey>

const chooseNextCoverAtom = atom(null, async (get, set) => {
  const [next] = get(galleryUIAtom).validImages
  if (next) await set(setCoverImageActionAtom, { mediaId: next.id })
})

const removeMediumAtom = atom(null, async (get, set, section: MediaSection, mediaId: number) => {
  const wasCover = get(coverIdAtom) === mediaId
  const isDeleted = await set(reportAtom, set(deleteImageActionAtom, { mediaId, section }), {
    success: deleted[section],
    failure: 'errors_could_not_delete_media'
  })
  if (!isDeleted) return false
  set(recordDeletionAtom)
  if (wasCover) await set(chooseNextCoverAtom)
  return true
})

/** If the cover is deleted, the first remaining photo becomes the cover. */
export const deleteMediumAtom = atom(null, (get, set, section: MediaSection, mediaId: number) =>
  enqueue(get, set, coverLine, () => set(removeMediumAtom, section, mediaId))
)

const removePhotoAtom = atom(null, async (get, set, { id, statusCode }: ImageItem) => {
  const { isActiveListing, validImages } = get(galleryUIAtom)
  const { minUnitPhotos } = get(galleryValidationAtom)
  const isNeeded = isActiveListing && validImages.length <= minUnitPhotos && statusCode !== MediaStatus.Suspended
  if (!isNeeded) return set(removeMediumAtom, MediaSection.Photo, id)
  set(showAlertAtom, {
    color: 'red',
    description: say('edit_media_gallery_toast_disabled_photos_delete_message', { minUnitPhotos }),
    offsetBottomNav: true,
    autoHide: false
  })
  return 'needed'
})

/** Resolves to "needed" if a live listing can't lose this photo. */
export const deletePhotoAtom = atom(null, (get, set, photo: ImageItem) =>
  enqueue(get, set, coverLine, () => set(removePhotoAtom, photo))
)

const saveMoveAtom = atom(
  null,
  async (get, set, fromMediaId: number, toMediaId: number, reorderedImages: readonly ImageItem[]) => {
    const cover = get(coverIdAtom)
    const isPhotoCover = reorderedImages.some(({ id }) => id === cover)
    const isCoverMoved = [fromMediaId, toMediaId].includes(cover ?? Number.NaN)
    const [formerFirst] = get(galleryUIAtom).validImages
    const request = { fromMediaId, toMediaId, reorderedImages }
    const isMoved = await set(reportAtom, set(updateMediaOrderActionAtom, request), {
      failure: 'errors_could_not_update_order'
    })
    const [first] = get(galleryUIAtom).validImages
    const isCoverDue = isCoverMoved || (isPhotoCover && first?.id !== formerFirst?.id)
    if (!isMoved || !isCoverDue || !first || first.id === get(coverIdAtom)) return
    await set(reportAtom, set(setCoverImageActionAtom, { mediaId: first.id }), {
      failure: 'errors_could_not_update_cover'
    })
  }
)

/**
 * Saves the new order of the photos, in which the two given ones have been swapped. Unless a video is the cover, the
 * first photo becomes the cover, even if the cover wasn't moved: an earlier move that arrived late may have left
 * another one.
 */
export const movePhotoAtom = atom(null, (get, set, ...move: [number, number, readonly ImageItem[]]) =>
  enqueue(get, set, coverLine, () => set(saveMoveAtom, ...move))
)
