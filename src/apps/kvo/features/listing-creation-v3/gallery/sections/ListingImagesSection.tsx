import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { MAX_CAPTION_LENGTH } from '@feature/listing-creation/draft/media/mediaConstants'
import { useUnsentTexts } from '@feature/listing-creation/gallery/sections/useUnsentTexts'
import { AddMediaCaptionModal } from '@feature/listing-creation/gallery/views/AddMediaCaptionModal'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { RotateArrowClockwiseOutline } from '@vimble/icons/RotateArrowClockwiseOutline'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { handleLayout } from '../../fields/handleLayout'
import type { Medium } from '../../store/ListingData'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import { MINIMUM_IMAGES } from '../uploads/mediaLimits'
import { MediaList, type ViewerHandle } from './MediaList'
import { handleCaptionUpdate, handleDelete, handleRotate, setCoverImage } from './mediaActions'
import { isSuspended } from './moderation'
import { SectionHeader, useSection } from './SectionHeader'
import { updateMediaGrid } from './updateMediaGrid'
import { useAppeal } from './useAppeal'

const id = 'listing-images'

/** The agent's own photos: in which order buyers see them, what they are called, and which comes first. */
export function ListingImagesSection() {
  const { formatMessage } = useLocalize()
  const say = (text: TextId) => formatMessage({ id: text })
  const store = useLcv3Store()
  const photos = useStoreValue('listing.data.media.listing')
  const { heading, uploadingItems, addMedia } = useSection(MediaSection.Photo)
  const appeal = useAppeal(id)
  const unsent = useUnsentTexts()
  const [captioned, setCaptioned] = useState<Medium>()

  const actionsOf = (photo: Medium, viewer: ViewerHandle) => [
    ...appeal.actionsFor(photo),
    {
      id: 'option-cover',
      title: say('media_item.cta.set_cover'),
      icon: StarFavoriteAwardOutline,
      disabled: isSuspended(photo) || photo.isCover === true,
      onPress: async () => (await setCoverImage(photo, store)) && viewer.showFirst()
    },
    {
      id: 'option-rotate',
      title: say('media_item.cta.rotate'),
      icon: RotateArrowClockwiseOutline,
      onPress: () => handleRotate(photo, store)
    },
    {
      id: 'option-caption',
      title: say('media_item.cta.caption'),
      icon: EditPencilWriteOutline,
      onPress: () => setCaptioned(photo)
    },
    {
      id: 'option-delete',
      title: say('media_item.cta.delete'),
      icon: DeleteRemoveGarbageWasteTrashCanOutline,
      onPress: () => handleDelete(photo, store)
    }
  ]
  return (
    <View onLayout={event => handleLayout(store, 'gallery.images', event)}>
      <SectionHeader
        section={MediaSection.Photo}
        id={id}
        subHeading={formatMessage({ id: 'gallery_section.photos.sub_heading' }, { minimum: MINIMUM_IMAGES })}
      />
      <MediaList
        id={id}
        heading={heading}
        media={photos}
        actionsOf={actionsOf}
        onCaption={setCaptioned}
        onReorder={(from, to, media) =>
          void updateMediaGrid(
            from,
            to,
            media.map(each => each.id),
            store
          )
        }
        uploadingItems={uploadingItems}
        showColumns
        addMedia={addMedia}
      >
        <AddMediaCaptionModal
          id={`${id}-caption`}
          shouldShow={captioned !== undefined}
          onClose={() => setCaptioned(undefined)}
          onUpdate={text =>
            captioned && void unsent.keep(captioned.id, text, handleCaptionUpdate(captioned, text, store))
          }
          initialCaption={unsent.of(captioned?.id) ?? captioned?.caption ?? ''}
          maxLength={MAX_CAPTION_LENGTH}
          texts={{
            heading: say('add_media_caption_modal.heading'),
            label: say('add_media_caption_modal.caption_label'),
            placeholder: say('add_media_caption_modal.caption_placeholder'),
            save: say('common.save'),
            cancel: say('common.cancel')
          }}
        />
        {appeal.modal}
      </MediaList>
    </View>
  )
}
