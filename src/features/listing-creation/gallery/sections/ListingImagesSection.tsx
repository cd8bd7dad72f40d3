import type { ImageItem } from '@core/database/draftMedia'
import { useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { inOrderOf } from '../../draft/media/listingMediaFields'
import { MediaSection } from '../../draft/media/MediaSection'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import {
  captionPhotoAtom,
  deletePhotoAtom,
  makeCoverAtom,
  movePhotoAtom,
  rotatePhotoAtom
} from '../actions/mediaActions'
import { coverIdAtom } from '../coverIdAtom'
import { galleryUIAtom } from '../galleryUIAtom'
import { remainingCapacityFamily } from '../remainingCapacity'
import { uploadingItemsFamily } from '../uploads/uploadBatches'
import { GallerySectionHeader } from '../views/GallerySectionHeader'
import type { GalleryMediaItem } from '../views/types'
import { usePhotoMenu } from '../views/usePhotoMenu'
import { MediaList } from './MediaList'
import { toGalleryMediaItem } from './toGalleryMediaItem'
import { useAppeal } from './useAppeal'

const id = 'listing-images'

/** The agent's own photos, with their order, captions and cover. */
export function ListingImagesSection({ addMedia }: { addMedia: () => void }) {
  const t = useTexts()
  const photos = useAtomProperty(galleryUIAtom, 'orderedImages')
  const videos = useAtomProperty(galleryUIAtom, 'listingVideos')
  const cover = useAtomValue(coverIdAtom)
  const isVideoCover = videos.some(({ id }) => id === cover)
  const uploadingItems = useAtomValue(uploadingItemsFamily(MediaSection.Photo))
  const hasCapacity = useAtomValue(remainingCapacityFamily(MediaSection.Photo)) > 0
  const makeCover = useSetAtom(makeCoverAtom)
  const rotate = useSetAtom(rotatePhotoAtom)
  const remove = useSetAtom(deletePhotoAtom)
  const caption = useSetAtom(captionPhotoAtom)
  const move = useSetAtom(movePhotoAtom)
  const appeal = useAppeal(id)
  const [pendingOrder, setPendingOrder] = useState<readonly ImageItem[]>()
  // Show the new order before it has been saved. Take nothing but the order from `pendingOrder`, because photos may
  // have been deleted or changed meanwhile.
  const shown = pendingOrder ? inOrderOf(pendingOrder, photos) : photos

  const photoOf = (medium: GalleryMediaItem) => shown.find(photo => photo.id === medium.id)!
  const menu = usePhotoMenu({
    id,
    photos,
    makeCover: photo => makeCover(photo.id),
    saveCaption: caption,
    // Don't return the promise, or the viewer would block its buttons until the photo has been rotated.
    rotate: photo => void rotate(photo),
    remove: async (photo, viewer) => (await remove(photo)) === 'needed' && viewer.close(),
    texts: {
      cover: t('media_item_cta_set_cover'),
      rotate: t('media_item_cta_rotate'),
      caption: t('media_item_cta_add_room_name'),
      delete: t('media_item_cta_delete'),
      form: {
        heading: t('media_item_cta_add_room_name'),
        label: t('add_media_caption_modal_caption_label'),
        placeholder: t('add_media_caption_modal_caption_placeholder'),
        save: t('save'),
        cancel: t('cancel')
      }
    }
  })

  async function reorder(from: number, to: number, media: GalleryMediaItem[]) {
    const reordered = media.map(photoOf)
    setPendingOrder(reordered)
    await move(shown[from]!.id, shown[to]!.id, reordered)
    // Keep the pending order if the agent has moved another photo meanwhile.
    setPendingOrder(newest => (newest === reordered ? undefined : newest))
  }

  if (shown.length + uploadingItems === 0) return null
  return (
    <>
      <GallerySectionHeader
        id={id}
        heading={t('gallery_section_photos_heading')}
        subHeading={t(`gallery_section_photos_sub_heading${isVideoCover ? '_film' : ''}`)}
      />
      <MediaList
        id={id}
        heading={t('gallery_section_photos_heading')}
        media={shown.map(toGalleryMediaItem)}
        actionsOf={(medium, viewer) => {
          const photo = photoOf(medium)
          return [...appeal.actionsFor(photo), ...menu.actionsOf(photo, viewer)]
        }}
        onCaption={medium => menu.beginCaption(photoOf(medium))}
        onReorder={reorder}
        uploadingItems={uploadingItems}
        showColumns
        addMedia={hasCapacity ? addMedia : undefined}
      >
        {menu.modal}
        {appeal.modal}
      </MediaList>
    </>
  )
}
