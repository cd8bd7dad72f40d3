import { localize } from '../../../base/formats/localize'
import { translate } from '../../../base/texts/translate'
import { DraggableGrid } from '../../../kit/drag-grid/DraggableGrid'
import type { MediaItem, MediaSection } from '../../../stores/listing-creation/ListingMedia'
import { AddImageButton } from './AddImageButton'
import { ImageItem } from './ImageItem'
import { limits } from './limits'
import type { Dragging } from './useFormScroll'
import { usePhotoUtils } from './usePhotoUtils'

interface MediaGridProps {
  section: MediaSection
  addTitle: string
  onPressImage: (image: MediaItem, index: number) => void
  dragging: Dragging
}

const ADD = 'add'

const names = {
  propertyPhoto: 'media_name_photo',
  floorplan: 'media_name_floorplan',
  '360Photo': 'media_name_360'
} as const

/**
 * Grid with the photos of a section, in the order in which they are saved. If there is room for more photos, the last
 * tile adds them.
 */
export function MediaGrid({ section, addTitle, onPressImage, dragging }: MediaGridProps) {
  const { itemsOf, pickImages, reorderImages, removeImage, reUploadImage } = usePhotoUtils()
  const items = itemsOf(section)
  const hasRoom = items.length < limits[section].count
  const nameOf = (number: number) => translate(names[section], { number })
  const { onDragEnd, ...handlers } = dragging
  return (
    <DraggableGrid<{ key: string }>
      {...handlers}
      dataSource={hasRoom ? [...items, { key: ADD }] : items}
      moveTexts={{
        item: nameOf,
        earlier: translate('media_move_earlier'),
        later: translate('media_move_later'),
        place: (place, count) => translate('media_place', { place, count })
      }}
      captionOf={(_, index) => localize(items[index]?.caption)}
      itemsPerRow={2}
      blockAspectRatio={0.7}
      withCover={section === 'propertyPhoto'}
      fixedItemIndices={hasRoom ? [items.length] : undefined}
      onDragRelease={order => {
        onDragEnd()
        reorderImages(
          section,
          order.map(({ key }) => key)
        )
      }}
      renderItem={(_, index) => {
        const image = items[index]
        if (!image) return <AddImageButton title={addTitle} onPress={() => void pickImages(section)} />
        return (
          <ImageItem
            name={nameOf(index + 1)}
            image={image}
            isCover={section === 'propertyPhoto' && index === 0}
            onPress={() => onPressImage(image, index)}
            removeImage={() => removeImage(section, image.key)}
            reUploadImage={() => reUploadImage(section, image.key)}
          />
        )
      }}
    />
  )
}
