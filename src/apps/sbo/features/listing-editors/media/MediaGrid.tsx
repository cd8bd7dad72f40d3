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

/** The pictures of a section, in the order in which they are saved. As long as there is room, the last tile adds more. */
export function MediaGrid({ section, addTitle, onPressImage, dragging }: MediaGridProps) {
  const { itemsOf, pickImages, reorderImages, moveImage, removeImage, reUploadImage } = usePhotoUtils()
  const items = itemsOf(section)
  const hasRoom = items.length < limits[section].count
  const { onDragEnd, ...handlers } = dragging
  return (
    <DraggableGrid<{ key: string }>
      {...handlers}
      dataSource={hasRoom ? [...items, { key: ADD }] : items}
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
            section={section}
            image={image}
            index={index}
            onPress={() => onPressImage(image, index)}
            moveImage={step => moveImage(section, image.key, step)}
            removeImage={() => removeImage(section, image.key)}
            reUploadImage={() => reUploadImage(section, image.key)}
          />
        )
      }}
    />
  )
}
