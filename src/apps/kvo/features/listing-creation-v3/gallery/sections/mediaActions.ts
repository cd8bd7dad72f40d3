import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { TextId } from '../../../../base/texts/Texts'
import { EventsActions, type EventsPayloads, ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'
import { mediaListOf } from '../../store/mediaOperations'
import { MINIMUM_IMAGES, mediaOf } from '../uploads/mediaLimits'
import { addAppeal, deleteMedia, updateMediaCaption, updateMediaRotationAngle } from '../uploads/mediaRequests'
import { showPersistentError } from './alerts'
import { changeMedia, isChanging, sendMediaChange } from './changeMedia'
import { updateListingCover, updateListingCoverApi } from './cover'
import { getDeletingMediaType, isSuspended } from './moderation'
import { readMedia } from './readMedia'

const { Photo, Video, VirtualTour, FloorPlan } = MediaSection

const find = (media: readonly Medium[] | undefined, mediaId: number) => media?.find(({ id }) => id === mediaId)

const recordEvent = (store: Lcv3Store, payload: EventsPayloads[typeof EventsActions.UpdateEventProperty]) =>
  store.eventsDispatch({ type: EventsActions.UpdateEventProperty, payload })

/**
 * Changes a media item in the store. Looks it up by ID, because it may have changed since the agent pressed the button.
 */
function update(section: MediaSection, mediaId: number, changes: Partial<Medium>, store: Lcv3Store) {
  const medium = find(mediaOf(section, store), mediaId)
  if (!medium) return
  store.listingDispatch({ type: ListingActions.UpdateMedia, payload: { section, item: { ...medium, ...changes } } })
}

export function handleCaptionUpdate({ id }: Medium, caption: string, store: Lcv3Store): Promise<boolean> {
  const photo = () => find(mediaOf(Photo, store), id)
  if (!photo()) return Promise.resolve(false)
  return changeMedia(store, `caption ${id} ${caption}`, {
    queue: `caption ${id}`,
    send: () =>
      sendMediaChange(
        store,
        () => updateMediaCaption(store.listing.data.id!, id, { ...photo()!, caption }, ''),
        media => find(media.listing, id)?.caption === caption
      ),
    write: () => {
      update(Photo, id, { caption }, store)
      const { autoTaggedMedia, autoTagModifiedCount, manualTagCount } = store.events
      if (autoTaggedMedia.includes(id))
        recordEvent(store, { key: 'autoTagModifiedCount', value: autoTagModifiedCount + 1 })
      else recordEvent(store, { key: 'manualTagCount', value: manualTagCount + 1 })
    },
    log: 'Error while naming a photo',
    success: 'edit_media_gallery.toast.caption_updated',
    failure: 'errors.could_not_update_caption'
  })
}

const setCover = (mediaType: 'image' | 'video', mediaId: number, store: Lcv3Store) =>
  changeMedia(store, `cover ${mediaId}`, {
    queue: 'cover',
    send: () =>
      sendMediaChange(
        store,
        () => updateListingCoverApi(mediaId),
        media => {
          const list = mediaType === 'image' ? media.listing : media.listingVideos
          return find(list, mediaId)?.isCover === true
        }
      ),
    write: () => store.listingDispatch({ type: ListingActions.UpdateCoverMedia, payload: { mediaType, mediaId } }),
    log: 'Error while changing the cover',
    success: 'edit_media_gallery.toast.cover_updated',
    failure: 'errors.could_not_update_cover'
  })

export const setCoverImage = ({ id }: Medium, store: Lcv3Store) => setCover('image', id, store)
export const setCoverVideo = ({ id }: Medium, store: Lcv3Store) => setCover('video', id, store)

/** Rotates a photo clockwise, and then loads the URLs of its new images. */
export const handleRotate = ({ id }: Medium, store: Lcv3Store): Promise<boolean> =>
  changeMedia(store, `rotate ${id}`, {
    queue: `rotate ${id}`,
    send: async () => {
      const angle = (find(mediaOf(Photo, store), id)?.rotationAngle ?? 0) + 90
      await sendMediaChange(
        store,
        () => updateMediaRotationAngle([{ mediaId: id, angle }]),
        media => (find(media.listing, id)?.rotationAngle ?? 0) % 360 === angle % 360
      )
      const read = () => readMedia(store).then(({ listing }) => find(listing, id))
      // Don't fail if the URLs of the rotated images can't be loaded, because the photo has been rotated.
      return (
        (await read()
          .catch(read)
          .catch(() => undefined)) ?? { rotationAngle: angle }
      )
    },
    write: ({ V150, V550, rotationAngle = 0 }: Partial<Medium>) => {
      update(Photo, id, { rotationAngle, ...(V550 && { V150, V550 }) }, store)
      const { rotatedMedia } = store.events
      if (!rotatedMedia.includes(id)) recordEvent(store, { key: 'rotatedMedia', value: [...rotatedMedia, id] })
    },
    log: 'Error while rotating a photo',
    success: 'edit_media_gallery.toast.photo_rotated',
    failure: 'errors.could_not_rotate_image'
  })

const deleted: Record<MediaSection, TextId> = {
  [Photo]: 'edit_media_gallery.toast.photo_deleted',
  [Video]: 'edit_media_gallery.toast.video_deleted',
  [VirtualTour]: 'edit_media_gallery.toast.virtual_tour_deleted',
  [FloorPlan]: 'edit_media_gallery.toast.floorplan_deleted'
}

const deletionKey = ({ id }: Medium) => `delete ${id}`

export async function deleteMedium(section: MediaSection, medium: Medium, store: Lcv3Store): Promise<boolean> {
  const { id } = medium
  const isDeleted = await changeMedia(store, deletionKey(medium), {
    send: () =>
      sendMediaChange(
        store,
        () => deleteMedia(store.listing.data.id!, id, getDeletingMediaType(medium)),
        media => media[mediaListOf[section]]?.every(each => each.id !== id) === true,
        { isDeletion: true }
      ),
    write: () => store.listingDispatch({ type: ListingActions.RemoveMedia, payload: { section, id } }),
    log: 'Error while deleting a media item',
    success: deleted[section],
    failure: 'errors.could_not_delete_media'
  })
  const { id: coverId } = store.listing.coverMedia
  // If the cover was already suspended when the listing was opened, `coverMedia` has no ID.
  const wasCover = coverId === null ? medium.isCover : coverId === id
  if (isDeleted && wasCover) await updateListingCover({ mediaType: section === Video ? 'video' : 'image', store })
  return isDeleted
}

/** Deletes a photo, unless a live listing would have too few left. */
export async function handleDelete(photo: Medium, store: Lcv3Store): Promise<boolean> {
  const isLive = store.listing.data.statusCode === ListingStatus.Active
  const counted = mediaOf(Photo, store).filter(each => !isSuspended(each) && !isChanging(store, deletionKey(each)))
  if (isLive && counted.length <= MINIMUM_IMAGES && !isSuspended(photo)) {
    showPersistentError(store, 'edit_media_gallery.toast.disabled_photos_delete_message', { minimum: MINIMUM_IMAGES })
    return false
  }
  const isDeleted = await deleteMedium(Photo, photo, store)
  if (isDeleted) recordEvent(store, { key: 'deletedImagesCount', value: store.events.deletedImagesCount + 1 })
  return isDeleted
}

/** Appeals against the suspension of a media item. */
export const sendAppeal = ({ id }: Pick<Medium, 'id'>, reason: string, store: Lcv3Store): Promise<boolean> =>
  changeMedia(store, `appeal ${id}`, {
    send: () =>
      sendMediaChange(
        store,
        () => addAppeal(id, reason),
        ({ listing, listingFloorplans }) => (find(listing, id) ?? find(listingFloorplans, id))?.appealSent === true,
        // Send only one appeal for each item, because the service would reject a second one.
        { once: `appeal ${id}` }
      ),
    write: () => {
      const { appealedMedia } = store.events
      if (!appealedMedia.includes(id)) recordEvent(store, { key: 'appealedMedia', value: [...appealedMedia, id] })
    },
    log: 'Error while sending an appeal',
    success: 'edit_media_gallery.toast.appeal_sent',
    failure: 'errors.could_not_send_appeal'
  })
