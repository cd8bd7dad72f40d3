import type { ImageItem } from '@core/database/draftMedia'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { RotateArrowClockwiseOutline } from '@vimble/icons/RotateArrowClockwiseOutline'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { MediaSection, MediaStatus } from '../../draft/media/MediaSection'
import { MAX_CAPTION_LENGTH } from '../../draft/media/mediaConstants'
import { useMember } from '../../fields/useMember'
import { useTexts } from '../../texts/useTexts'
import {
  captionPhotoAtom,
  deletePhotoAtom,
  makeCoverAtom,
  movePhotoAtom,
  rotatePhotoAtom
} from '../actions/mediaActions'
import { freePlacesFamily } from '../freePlaces'
import { galleryUIAtom } from '../galleryUIAtom'
import { uploadingItemsFamily } from '../uploads/uploadBatches'
import { AddMediaCaptionModal } from '../views/AddMediaCaptionModal'
import { GallerySectionHeader } from '../views/GallerySectionHeader'
import type { GalleryMedium } from '../views/types'
import { MediaList, type ViewerHandle } from './MediaList'
import { toMedium } from './toMedium'
import { useAppeal } from './useAppeal'
import { useUnsentTexts } from './useUnsentTexts'

const id = 'listing-images'

/** The agent's own photos: in which order buyers see them, what they are called, and which comes first. */
export function ListingImagesSection({ addMedia }: { addMedia: () => void }) {
  const t = useTexts()
  const photos = useMember(galleryUIAtom, 'orderedImages')
  const uploadingItems = useAtomValue(uploadingItemsFamily(MediaSection.Photo))
  const hasRoom = useAtomValue(freePlacesFamily(MediaSection.Photo)) > 0
  const makeCover = useSetAtom(makeCoverAtom)
  const rotate = useSetAtom(rotatePhotoAtom)
  const remove = useSetAtom(deletePhotoAtom)
  const caption = useSetAtom(captionPhotoAtom)
  const move = useSetAtom(movePhotoAtom)
  const appeal = useAppeal(id)
  const unsentCaptions = useUnsentTexts()
  const [captioned, setCaptioned] = useState<ImageItem>()
  const [moved, setMoved] = useState<readonly ImageItem[]>()
  const shown = moved ?? photos

  const photoOf = (medium: GalleryMedium) => shown.find(photo => photo.id === medium.id)!
  const beginCaption = (photo: ImageItem) =>
    setCaptioned({ ...photo, caption: unsentCaptions.of(photo.id) ?? photo.caption })

  async function reorder(from: number, to: number, media: GalleryMedium[]) {
    const reordered = media.map(photoOf)
    setMoved(reordered)
    await move(shown[from]!.id, shown[to]!.id, reordered)
    // The agent may have moved another one by then.
    setMoved(newest => (newest === reordered ? undefined : newest))
  }

  function actionsOf(medium: GalleryMedium, viewer: ViewerHandle) {
    const photo = photoOf(medium)
    const isSuspended = photo.statusCode === MediaStatus.Suspended
    return [
      ...(isSuspended ? [appeal.actionFor(photo)] : []),
      {
        id: 'option-cover',
        title: t('media_item_cta_set_cover'),
        icon: StarFavoriteAwardOutline,
        disabled: isSuspended || photo.isCover === true,
        onPress: async () => (await makeCover(photo.id)) && viewer.showFirst()
      },
      {
        id: 'option-rotate',
        title: t('media_item_cta_rotate'),
        icon: RotateArrowClockwiseOutline,
        onPress: () => rotate(photo)
      },
      {
        id: 'option-caption',
        title: t('media_item_cta_add_room_name'),
        icon: EditPencilWriteOutline,
        onPress: () => beginCaption(photo)
      },
      {
        id: 'option-delete',
        title: t('media_item_cta_delete'),
        icon: DeleteRemoveGarbageWasteTrashCanOutline,
        onPress: async () => (await remove(photo)) === 'needed' && viewer.close()
      }
    ]
  }

  if (shown.length + uploadingItems === 0) return null
  return (
    <>
      <GallerySectionHeader
        id={id}
        heading={t('gallery_section_photos_heading')}
        subHeading={t('gallery_section_photos_sub_heading')}
      />
      <MediaList
        id={id}
        heading={t('gallery_section_photos_heading')}
        media={shown.map(toMedium)}
        actionsOf={actionsOf}
        onCaption={medium => beginCaption(photoOf(medium))}
        onReorder={reorder}
        uploadingItems={uploadingItems}
        showColumns
        addMedia={hasRoom ? addMedia : undefined}
      >
        <AddMediaCaptionModal
          id={`${id}-caption`}
          shouldShow={captioned !== undefined}
          onClose={() => setCaptioned(undefined)}
          onUpdate={text => captioned && unsentCaptions.keep(captioned.id, text, caption(captioned, text))}
          initialCaption={captioned?.caption ?? ''}
          isNamed={photos.some(({ id: photo, caption: name }) => photo === captioned?.id && Boolean(name))}
          maxLength={MAX_CAPTION_LENGTH}
          texts={{
            heading: t('media_item_cta_add_room_name'),
            label: t('add_media_caption_modal_caption_label'),
            placeholder: t('add_media_caption_modal_caption_placeholder'),
            save: t('save'),
            cancel: t('cancel')
          }}
        />
        {appeal.modal}
      </MediaList>
    </>
  )
}
